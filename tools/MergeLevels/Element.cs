/// <summary>Level elements, in the order in which they are introduced.</summary>
enum Element { Box, Chain, Ice, Rock, Cup, Bug, RoundBox, TinBox, Water }

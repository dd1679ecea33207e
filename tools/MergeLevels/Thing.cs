/// <summary>Level elements, in the order in which they are introduced.</summary>
enum Thing { Box, Chain, Ice, Rock, Cup, Bug, RoundBox, TinBox, Water }

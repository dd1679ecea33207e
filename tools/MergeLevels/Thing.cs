/// <summary>What levels introduce one after another.</summary>
enum Thing { Box, Chain, Ice, Rock, Cup, Bug, RoundBox, TinBox, Water }

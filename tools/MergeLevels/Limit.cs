/// <summary>What makes a level end too early.</summary>
enum Limit { None, Crowd, Time, Drops }

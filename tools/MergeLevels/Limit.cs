/// <summary>What can run out in a level: room in a crowded jar, time or drops.</summary>
enum Limit { None, Crowd, Time, Drops }

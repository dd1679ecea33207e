namespace duzero.sdk;

/// <summary>Where the revenue of an ad comes from.</summary>
enum PaidBy { Admob = 1, Facebook, Max, Iron }

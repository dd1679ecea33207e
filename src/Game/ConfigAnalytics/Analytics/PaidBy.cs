namespace duzero.sdk;

/// <summary>The payer of ad revenue; <see cref="FIRhelper.calculatorDaily4Troas"/> receives its number.</summary>
enum PaidBy { Admob = 1, Facebook, Max, Iron }

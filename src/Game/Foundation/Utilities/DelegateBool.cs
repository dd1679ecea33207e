namespace master;

/// <summary>A condition on two values; for sorting: whether the first belongs before the second.</summary>
public delegate bool DelegateBool<T>(T _t1, T _t2);

/// <summary>One step of a <see cref="SequenceAppend"/>.</summary>
public sealed class DB_ActionTween
{
    /// <summary>A description for readers of the code; it has no effect.</summary>
    public string nameAction = "";
    public Action? action;

    /// <summary>Seconds after the previous step.</summary>
    public float delay;

    /// <summary>Whether the action has been run.</summary>
    public bool isCallBack;
}

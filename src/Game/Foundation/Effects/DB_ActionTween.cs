/// <summary>One step of a <see cref="SequenceAppend"/>.</summary>
public class DB_ActionTween
{
    /// <summary>A label for the reader.</summary>
    public string nameAction = "";
    public Action? action;

    /// <summary>Seconds after the step before it.</summary>
    public float delay;

    /// <summary>Whether it has been run.</summary>
    public bool isCallBack;
}

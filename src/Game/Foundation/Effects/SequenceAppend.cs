/// <summary>Runs actions one after another when its object appears.</summary>
public sealed class SequenceAppend : Component
{
    public DB_ActionTween[] listAction = [];

    protected override void OnEnable() => AddTweenFrom(0);
    protected override void OnDisable() => ResetTween();

    public void ResetTween() => Tweens.Kill(this);

    /// <summary>Starts the chain at the given step.</summary>
    public void AddTweenFrom(int first)
    {
        ResetTween();
        if (first >= listAction.Length) return;
        var sequence = new Sequence(this);
        foreach (var step in listAction.Skip(first)) sequence.Gap(step.delay).Call(() => Fire(step));
    }

    /// <summary>Runs the next step at once; the chain continues from there.</summary>
    public void NextStepDelay()
    {
        var next = Array.FindIndex(listAction, static step => !step.isCallBack);
        if (next < 0) return;
        Fire(listAction[next]);
        AddTweenFrom(next + 1);
    }

    static void Fire(DB_ActionTween step)
    {
        step.isCallBack = true;
        step.action?.Invoke();
    }
}

namespace Engine;

public static partial class Physics
{
    internal static void Step()
    {
        if (Colliders.Count == 0 && Bodies.Count == 0 && changedPairs.Count == 0) return;
        Synchronise();
        foreach (var body in Bodies) body.BeforeStep();
        world.Step(Time.FixedStep);
        foreach (var body in Bodies) body.AfterStep();
        ReturnDisplaced();
        FindStillContacts();
        FindPassedContacts();
        foreach (var body in Bodies) body.EndStep();
        DeliverContacts();
    }

    /// <summary>Updates the solver's world from the scene's objects.</summary>
    internal static void Synchronise()
    {
        for (var i = 0; i < Bodies.Count; i++) Bodies[i].Synchronise();
        foreach (var collider in Colliders) collider.Synchronise();
        foreach (var body in Bodies) body.Weigh();
        foreach (var tie in Ties) tie.Synchronise();
    }

    /// <summary>Puts back objects that followed their own body and were then moved again by a parent.</summary>
    static void ReturnDisplaced()
    {
        for (var isSettled = false; !isSettled;)
        {
            isSettled = true;
            foreach (var body in Bodies) isSettled &= !body.Return();
        }
    }
}

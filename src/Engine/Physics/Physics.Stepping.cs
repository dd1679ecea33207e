/*
 * Runs one fixed step, from copying the scene into the solver to moving objects after their bodies
 * and delivering contacts.
 */
namespace Engine;

public static partial class Physics
{
    internal static void Step()
    {
        // Contacts can still be waiting for delivery after the last collider has gone.
        if (Colliders.Count == 0 && Bodies.Count == 0 && changedPairs.Count == 0) return;
        Synchronize();
        foreach (var body in Bodies) body.BeforeStep();
        World.Step(Time.FixedStep);
        foreach (var body in Bodies) body.AfterStep();
        RestoreDisplacedObjects();
        FindKinematicContacts();
        FindPassedContacts();
        // Overwrites the start of each body's sweep, so it must follow FindPassedContacts, which
        // reads it.
        foreach (var body in Bodies) body.RecordPosition();
        DeliverContacts();
    }

    /// <summary>Updates the solver's world from the scene's objects.</summary>
    internal static void Synchronize()
    {
        foreach (var body in Bodies) body.Synchronize();
        foreach (var collider in Colliders) collider.Synchronize();
        // Mass is computed from the shapes, so colliders come first.
        foreach (var body in Bodies) body.UpdateMass();
        foreach (var hinge in Hinges) hinge.Synchronize();
    }

    /// <summary>Puts back objects that followed their own body and were then moved again by a parent.</summary>
    static void RestoreDisplacedObjects()
    {
        bool isSettled;
        do
        {
            // Putting one object back can move bodies below it again, so passes repeat until one
            // changes nothing.
            isSettled = true;
            foreach (var body in Bodies)
            {
                if (body.RestoreOwnerPosition())
                    isSettled = false;
            }
        }
        while (!isSettled);
    }
}

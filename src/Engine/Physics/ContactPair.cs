namespace Engine;

/// <summary>Two colliders that touch or have touched, and what they have been notified of.</summary>
sealed class ContactPair(Collider a, Collider b)
{
    bool isNotifiedAsTrigger, hasTouched;
    Vector2 point, normal, velocity;

    /// <summary>How many of their shapes touch in the solver.</summary>
    public int SolverTouches { get; set; }

    /// <summary>
    /// The last step in which they had a contact that the solver misses, because neither is dynamic or one was very fast.
    /// </summary>
    public long DetectedInStep { get; set; } = -1;

    /// <summary>Whether they have such a contact now.</summary>
    public bool IsDetected { get; set; }

    /// <summary>Fraction of the step at which the contact began, if that is known; 1 is the end.</summary>
    public float BeganAt { get; set; } = 1;

    /// <summary>Whether the pair is queued for delivery.</summary>
    public bool IsChanged { get; set; }

    public (Collider, Collider) Key => (a, b);
    public bool IsOver => !IsNotified && !IsTouching;

    /// <summary>Whether both sides have been notified that they touch.</summary>
    public bool IsNotified { get; private set; }

    bool IsTouching => SolverTouches > 0 || IsDetected;
    bool IsTrigger => a.IsTrigger || b.IsTrigger;

    /// <summary>
    /// Starts a contact. The normal points from the first to the second collider; the velocity is that of the first relative to the second.
    /// </summary>
    public void Begin(Vector2 at, Vector2 direction, Vector2 approach)
    {
        if (!IsTouching)
        {
            point = at;
            normal = direction;
            velocity = approach;
        }
        hasTouched = true;
    }

    /// <summary>Notifies both sides of what changed since the last delivery.</summary>
    public void Deliver()
    {
        var begins = hasTouched;
        hasTouched = false;
        BeganAt = 1;
        if (IsNotified)
        {
            if (IsTouching && isNotifiedAsTrigger == IsTrigger) return;
            NotifyEnd();
            begins = IsTouching;
        }
        if (!begins) return;
        IsNotified = true;
        isNotifiedAsTrigger = IsTrigger;
        Notify(isNotifiedAsTrigger ? ContactCallback.TriggerBegin : ContactCallback.ContactBegin);
        if (!IsTouching) NotifyEnd();
    }

    void NotifyEnd()
    {
        IsNotified = false;
        Notify(isNotifiedAsTrigger ? ContactCallback.TriggerEnd : ContactCallback.ContactEnd);
    }

    void Notify(ContactCallback callback)
    {
        Notify(callback, new Contact(a, b, point, -normal, velocity));
        Notify(callback, new Contact(b, a, point, normal, -velocity));
    }

    static void Notify(ContactCallback callback, in Contact contact)
    {
        var item = contact.Own.Owner;
        var carrier = contact.Own.Body?.Owner;
        Notify(callback, item, contact);
        if (carrier != null && carrier != item) Notify(callback, carrier, contact);
    }

    static void Notify(ContactCallback callback, SceneObject item, in Contact contact)
    {
        for (var i = 0; i < item.ComponentList.Count; i++)
        {
            if (item.ComponentList[i] is { IsEnabled: true } component)
                component.Call(callback, contact);
        }
    }
}

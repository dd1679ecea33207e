using MergeBoard;

/// <summary>A link of the chain.</summary>
public sealed class Chain : Component
{
    public required ChainSway sway;

    public void OnDestroyPlay(Bursts bursts) => bursts.Play(BurstLayout.Chain, Owner.Position);

    protected override void OnContactBegin(Contact contact)
    {
        if (contact.Other.Body is { Kind: BodyKind.Dynamic } body) sway.Push(Get<Body>(), contact.RelativeVelocity.Length(), body.Mass);
    }
}

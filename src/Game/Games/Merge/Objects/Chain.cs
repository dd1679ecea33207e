using MergeBoard;

/// <summary>A link of the chain.</summary>
public class Chain : Component
{
    public void OnDestroyPlay(Bursts bursts) => bursts.Play(BurstLayout.Chain, Owner.Position);
}

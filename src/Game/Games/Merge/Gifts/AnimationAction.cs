/// <summary>Lets an animation run one of an object's actions by its number. Nothing in the game uses this.</summary>
public sealed class AnimationAction : Component
{
    public Action[] action = [];

    public void PlayAction(int id)
    {
        if (id >= 0 && id < action.Length) action[id]();
        else Log.Warn($"{this} has no action {id}");
    }
}

/// <summary>What a merge beside it can harm.</summary>
public interface IDamage
{
    void TakeDamage(int damage);
}

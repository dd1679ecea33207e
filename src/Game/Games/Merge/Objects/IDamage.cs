/// <summary>An object that takes damage when fruits merge next to it.</summary>
public interface IDamage
{
    void TakeDamage(int damage);
}

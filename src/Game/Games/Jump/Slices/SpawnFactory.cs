namespace PimbrelJump;

/// <summary>Spawns the next slice, and tracks those still sliding to stop, send back and resume them together.</summary>
public sealed class SpawnFactory : SceneSingleton<SpawnFactory>
{
    const float SendBackSeconds = 0.6f;

    /// <summary>Whether the next slice fades.</summary>
    public bool _fade;

    /// <summary>Whether the next slice crosses above the tower.</summary>
    public bool fadeUpper;

    /// <summary>Whether the next slice starts hidden.</summary>
    public bool _apper;
    public List<PimbrelCarpet> listCapertCurrent = [];

    /// <summary>Slide time of the last slice.</summary>
    public float timeMove;

    public void SpawnCarpetFactoty(float valueTimeMove)
    {
        var spawner = SpawnCarpet.Instance!;
        spawner.time = valueTimeMove;
        spawner.fade = _fade;
        spawner.apper = _apper;
        spawner.fadeUpper = fadeUpper;
        spawner.SpawnNewCarpet();
        timeMove = valueTimeMove;
    }

    public void Add(PimbrelCarpet element)
    {
        listCapertCurrent.Add(element);
        CheckCarpetIsLife();
    }

    public void StopAllCarpetIsLife()
    {
        foreach (var slice in listCapertCurrent)
        {
            if (slice is { islife: true, pauseMove: { } slide })
            {
                slide.Pause();
                slice.ExpliciteCallToStickMoveBack();
            }
        }
    }

    public void MoveBackAllCarpet()
    {
        foreach (var slice in listCapertCurrent)
        {
            if (slice is { islife: true, pauseMove: not null } && slice.Exists())
                slice.Owner.MoveLocalTo(slice.startPosition, SendBackSeconds).Ease(slice.easeType);
        }
    }

    /// <summary>Restarts all slides except the first slice's, which comes back on its own.</summary>
    public void PlayAllCarpetIsLife()
    {
        for (var i = 1; i < listCapertCurrent.Count; i++)
        {
            if (listCapertCurrent[i] is { islife: true, pauseMove: { } slide })
                slide.Restart();
        }
    }

    void CheckCarpetIsLife() => listCapertCurrent.RemoveAll(static slice => !slice.islife);

    /// <summary>Resets for another run, in which no slice hides.</summary>
    public void Clear()
    {
        _apper = false;
        fadeUpper = false;
        _fade = false;
        listCapertCurrent.Clear();
    }
}

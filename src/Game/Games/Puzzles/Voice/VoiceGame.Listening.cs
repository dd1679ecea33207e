namespace Fazzle;

public abstract partial class VoiceGame
{
    const int SamplesOfRoom = 20, SecondsToCount = 3, SamplesOfGap = Microphone.Rate / 8;
    const float SecondsBetween = 0.2f, Silence = 1e-9f, LongestSilence = 3;

    /// <summary>Lower limit for the room's noise. Some microphones mute pauses, and without a limit a breath would count as a shout.</summary>
    const float QuietestRoom = 0.0015f;

    /// <summary>Number of latest samples that are measured together: about 23 ms, as deep voices would flicker with less.</summary>
    public int sampleWindow = 1024;

    /// <summary>Factor that makes a whisper in a quiet room count like a shout in a loud one; 0 until the room has been measured.</summary>
    public float loudnesSensibility;

    /// <summary>Scaled loudness above which a voice counts, and above which it is too loud.</summary>
    public float underThresHold, upperThresHold;

    /// <summary>Noise of an average room.</summary>
    public float preSample = 0.02f;
    public List<VoiceSample1> samples = [];

    /// <summary>The thresholds for a room that is not loud.</summary>
    internal float quietest, loudest;

    /// <summary>
    /// The player's current loudness, scaled for comparison with the thresholds. It rises at once but falls with a delay,
    /// as every voice has short gaps.
    /// </summary>
    public float Loudness => MathF.Max(Microphone.Loudness(sampleWindow), Microphone.Loudness(SamplesOfGap)) * loudnesSensibility;

    public bool IsListening => isStart && mode == VoiceGameMode1.Voice && loudnesSensibility > 0;

    /// <summary>Returns the mean of the longest run of similar measurements, which leaves out a cough or a slammed door.</summary>
    internal static float SensibilityOf(IEnumerable<VoiceSample1> measured)
    {
        const float leap = 20;
        var sorted = measured.Select(static s => s.sample).Order().ToArray();
        var (best, run) = (new List<float>(), new List<float>());
        for (var i = 1; i < sorted.Length; i++)
        {
            if (!(sorted[i] / sorted[i - 1] <= leap))
            {
                if (run.Count > best.Count) best = run;
                run = [];
            }
            run.Add(sorted[i]);
        }
        if (run.Count > best.Count) best = run;
        return best.Count == 0 ? 0 : best.Average();
    }

    /// <summary>Measures the room while a countdown runs; gives up on a microphone that stays silent.</summary>
    System.Collections.IEnumerator GetSample()
    {
        samples.Clear();
        modeUI.ShowListening(true);
        Frame.uiLoadingMini.PlayAnimation(SecondsToCount, null);
        for (var silent = 0f; samples.Count < SamplesOfRoom;)
        {
            var loudness = Microphone.Loudness(sampleWindow);
            if (loudness > Silence)
            {
                samples.Add(new VoiceSample1(preSample / MathF.Max(loudness, QuietestRoom) * 100, loudness));
                yield return Wait.Seconds(SecondsBetween);
                continue;
            }
            silent += Time.Delta;
            if (silent > LongestSilence)
            {
                Microphone.End();
                modeUI.Refuse("voice_silent");
                yield break;
            }
            yield return Wait.Frame;
        }
        modeUI.ShowListening(false);
        AnalyzeSamples();
    }

    void AnalyzeSamples()
    {
        var sensibility = SensibilityOf(samples);
        Log.Info($"voice: the room is {samples.Average(static s => s.raw):0.####}, sensibility {sensibility:0}");
        Choice.sensibility = sensibility;
        Hear(sensibility);
    }

    /// <summary>Sets the thresholds and begins the level. They are lower in a loud room, where a voice stands out less.</summary>
    void Hear(float sensibility)
    {
        const float loudRoom = 100;
        var share = sensibility < loudRoom ? sensibility / (2 * loudRoom) : 1;
        (loudnesSensibility, underThresHold, upperThresHold) = (sensibility, quietest * share, loudest * share);
        DataMissionGet.Count(VoiceMission);
        Begin();
    }
}

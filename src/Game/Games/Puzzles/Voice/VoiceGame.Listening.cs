namespace Fazzle;

public abstract partial class VoiceGame
{
    const int RoomSampleCount = 20, SecondsToCount = 3, GapSampleCount = Microphone.Rate / 8;
    const float SampleInterval = 0.2f, Silence = 1e-9f, MaxSilence = 3;

    /// <summary>
    /// Lower limit for the room's noise. Some microphones mute pauses, and without a limit a breath would count as a shout.
    /// </summary>
    const float MinRoomNoise = 0.0015f;

    /// <summary>
    /// Number of latest samples that are measured together: about 23 ms. With fewer, the loudness of deep voices would flicker.
    /// </summary>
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
    public float Loudness => MathF.Max(Microphone.Loudness(sampleWindow), Microphone.Loudness(GapSampleCount)) * loudnesSensibility;

    public bool IsListening => isStart && mode == VoiceGameMode1.Voice && loudnesSensibility > 0;

    /// <summary>Returns the mean of the longest run of similar measurements, which leaves out a cough or a slammed door.</summary>
    internal static float SensitivityOf(IEnumerable<VoiceSample1> measurements)
    {
        const float maxRatio = 20;
        var sorted = measurements.Select(static s => s.sample).Order().ToArray();
        var best = new List<float>();
        var run = new List<float>();
        for (var i = 1; i < sorted.Length; i++)
        {
            if (!(sorted[i] / sorted[i - 1] <= maxRatio))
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
        for (var silentTime = 0f; samples.Count < RoomSampleCount;)
        {
            var loudness = Microphone.Loudness(sampleWindow);
            if (loudness > Silence)
            {
                samples.Add(new VoiceSample1(preSample / MathF.Max(loudness, MinRoomNoise) * 100, loudness));
                yield return Wait.Seconds(SampleInterval);
                continue;
            }
            silentTime += Time.Delta;
            if (silentTime > MaxSilence)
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
        var sensitivity = SensitivityOf(samples);
        Log.Info($"voice: room noise {samples.Average(static s => s.raw):0.####}, sensitivity {sensitivity:0}");
        Choice.sensitivity = sensitivity;
        StartListening(sensitivity);
    }

    /// <summary>Sets the thresholds and begins the level. They are lower in a loud room, where a voice stands out less.</summary>
    void StartListening(float sensitivity)
    {
        const float loudRoom = 100;
        var factor = sensitivity < loudRoom ? sensitivity / (2 * loudRoom) : 1;
        loudnesSensibility = sensitivity;
        underThresHold = quietest * factor;
        upperThresHold = loudest * factor;
        DataMissionGet.Count(VoiceMission);
        Begin();
    }
}

using System.Collections;
using System.Text;
using duzero.sdk;

namespace Myapi;

public sealed partial class LogEventApi
{
    const string FileName = "log.dat";
    const int MinTriesToDrop = 4;
    const long MinAgeToDrop = 3 * time.MGTime.Day;

    // Without a backend the log would grow forever. It is trimmed from time to time, not at every event.
    const int EventsAfterTrim = 200, TrimAbove = 250;

    bool isSending;

    /// <summary>Queued events, oldest first, as in the file.</summary>
    public List<ObjectLog> listQueueLog { get; } = [];

    /// <summary>Sends the queued events one after another, until the backend can't be reached.</summary>
    public void pushMemLog()
    {
        if (isSending || listQueueLog.Count == 0 || BaseAddress.Length == 0) return;
        SdkUtil.logd("pushMemLog");
        ApiManager.Instance!.Run(SendQueued());
    }

    IEnumerator SendQueued()
    {
        isSending = true;
        // A refused event must not block those behind it.
        var rejected = new HashSet<ObjectLog>();
        while (listQueueLog.Find(log => !rejected.Contains(log)) is { } log)
        {
            log.tryCount++;
            if (!saveListLog()) break;
            var accepted = false;
            var hasReply = false;
            yield return ApiManager.Instance!._postRequest(AddressOf(log), log.jsonData, (ok, reply) =>
            {
                accepted = ok && IsAccepted(reply);
                hasReply = ok || reply.StartsWith("HTTP/", StringComparison.Ordinal);
            });
            SdkUtil.logd(accepted ? "LogEvent try ok" : "LogEvent try err");
            if (accepted) removeLogwhenLogOkOrOvertime(log);
            else if (hasReply) rejected.Add(log);
            else break;
        }
        isSending = false;
    }

    // Events stored before there was a backend have a URL without a host.
    static string AddressOf(ObjectLog log) => log.url.StartsWith('/') ? BaseAddress + log.url : log.url;

    void removeLogwhenLogOkOrOvertime(ObjectLog log)
    {
        if (listQueueLog.Remove(log)) saveListLog();
    }

    void saveLog(string url, string jsonData)
    {
        var log = new ObjectLog { logId = GameHelper.CurrentTimeMilisReal(), url = url, jsonData = jsonData };
        try
        {
            Directory.CreateDirectory(DataFolder.Root);
            File.AppendAllText(DataFolder.PathOf(FileName), log.toString() + Environment.NewLine);
        }
        catch (Exception e)
        {
            Log.Error("mysdk: ex=" + e);
            return;
        }
        listQueueLog.Add(log);
        if (listQueueLog.Count <= TrimAbove) return;
        listQueueLog.RemoveRange(0, listQueueLog.Count - EventsAfterTrim);
        saveListLog();
    }

    bool saveListLog()
    {
        var text = new StringBuilder();
        foreach (var log in listQueueLog) text.AppendLine(log.toString());
        return DataFolder.WriteText(FileName, text.ToString());
    }

    void readLog()
    {
        try
        {
            if (DataFolder.ReadText(FileName) is not { } text) return;
            var now = GameHelper.CurrentTimeMilisReal();
            foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries)) ReadLine(line, now);
            if (text.Length > 0 && !text.EndsWith('\n')) saveListLog();
        }
        catch (Exception e)
        {
            Log.Error("mysdk: ex=" + e);
        }
    }

    void ReadLine(string line, long now)
    {
        try
        {
            if (ObjectLog.fromData(line) is { } log && (log.tryCount < MinTriesToDrop || now - log.logId <= MinAgeToDrop))
                listQueueLog.Add(log);
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            Log.Error("mysdk: ex=" + e);
        }
    }
}

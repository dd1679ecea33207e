using Platform;

namespace Simulator;

/// <summary>The ad plug-ins by class name and by the name that rules use. Each object receives its listener when it is created.</summary>
static class AdClasses
{
    public static void Register(SimulatedPhone phone)
    {
        Add("admob", "adsmob.AdsAdmobMy", listener => new AdMobPlugIn(phone, listener));
        Add("meta", "adsfb.AdsFbMy", listener => new MetaPlugIn(phone, listener));
        Add("max", "adsmax.AdsMaxMy", listener => new MaxPlugIn(phone, listener));
        Add("mytarget", "mytarget.AdsMyTarget", listener => new FloorPlugIn(phone, "mytarget", listener));
        Add("yandex", "myyandex.AdsMyYandex", listener => new FloorPlugIn(phone, "yandex", listener));
        if (!IsMissing(SimulatedLevelPlay.Name)) LevelPlay.Client = new SimulatedLevelPlay(phone);

        void Add(string name, string className, Func<HostListener, SimulatedObject> create) =>
            phone.Register("duzero.plugin.myads." + className, arguments =>
            {
                if (IsMissing(name)) throw new MissingMemberException($"plug-in not installed: {name}");
                return create((HostListener)arguments[1]!);
            });

        bool IsMissing(string name) => phone.Script.Section<AdScript>("ads").Missing.Contains(name);
    }
}

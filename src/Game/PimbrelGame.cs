using Ads;
using duzero.sdk;
using Hub;
using Merge;
using Myapi;
using Startup;
using time;

/// <summary>Puts the game together: every folder registers its own scenes and templates here.</summary>
public static class PimbrelGame
{
    public static readonly GameSetup Setup = new(Register, ServicesScene.Name);

    static void Register()
    {
        Screen.SideSprite = Assets.Sprite("art/ui/around");
        Screen.Glow = Assets.Sprite("art/ui/around-glow");
        MGTime.Clock = GameHelper.CurrentTimeMilisReal;
        MutilLanguage.DeviceLanguage = static () => GameHelper.Instance?.languageCode ?? MutilLanguage.langDefault;
        ServicesScene.Register(AddServices);
        StoreGoods.Grant = HubRewards.Bank;
        StoreGoods.Sold = master.PackRecords.Count;
        PromotionLayouts.Register();
        AdsEditorLayout.Register();
        HubScene.Register();
        master.PackLayouts.Register();
        Snarvel.FlightScene.Register();
        GalleryScene.Register();
        PimbrelJump.JumpTemplate.Register();
        Fazzle.PuzzleTable.Register();
        MergeTemplate.Register();
        Fishing.FishingTemplate.Register();
    }

    // Order matters: each service relies on those above it while it is created.
    static void AddServices(SceneObject services)
    {
        services.Service<MGTime>();
        services.Service<SingletonObjManager>();
        services.Service<DelayedGrants>();
        services.Service<ApiManager>();
        services.Service<ResourceReports>();
        services.Service<ImageLoader>();
        services.Service<DownLoadUtil>();
        services.Service<FIRhelper>();
        services.Service<AppsFlyerHelperScript>();
        services.Service<LogEventManager>();
        AdServices.Add(services);
        services.Service<GameHelper>();
        services.Service<SocialHelper>();
        services.Service<InappHelper>();
        ServicesScene.AddManager(services);
    }
}

using duzero.sdk;

namespace PimbrelJump;

public partial class PimbrelCarpet
{
    const float MaxOverhang = 0.55f, SlipSeconds = 0.3f;

    void LandOn(PimbrelMain hero, float angle)
    {
        hero.TouchDown();
        if (Game.hasRocket && checkRocket)
        {
            CollectGift();
            checkRocket = false;
            Game.hasRocket = false;
            Game.isBoost = true;
            Game.isJustBoost = true;
            hero.MoveUpBooster(GameManager.FlightSlices);
            return;
        }

        if (Game.isSkin && checkSkin) CollectSkin();
        if (Game.hasShield && checkShield) CollectShield();
        islife = false;

        var isFall = angle >= Game.besideThreshHole;
        if (isFall) hero.skeletonAnimation.Play("fall_right");
        else Sounds.PlayHitSound();
        hero.skeletonAnimation.Queue("idle", loop: true);
        hero.StopMove();
        StopMove();

        if (Owner == Game.oldCarpet) skeletonAnimation.Play("anim_1");
        else if (angle <= Game.perfectJumpThreshHole) ScorePerfect(hero);
        else ScorePlain(hero, isFall);
        ScoreController.Instance!.CheckGift(hero.Owner.LocalPosition + new Vector2(0, 1.5f * CarpetHeight));
        hero.LandingSuccessful(this);
    }

    void ScorePerfect(PimbrelMain hero)
    {
        var score = ScoreController.Instance!;
        score.currentPointToAdd = GetPerfectPoints();
        if (score.currentPointToAdd >= 3 && !Sounds.songPimbrel) Sounds.SongPimbrelSound();
        score.AddScore();
        hero.landing_fx_perfect.Play();
        PointPoolControllerTest.Instance!.CreatePopup(Owner.Position, LocalisedText.Phrase("jump_perfect"));
        PointPoolControllerTest.Instance.CreatePointPopup(Owner.Position, score.currentPointToAdd);
        JoinStreak();
        CallListCarpetPerfect();
        GameHelper.Instance?.Vibrate(Type_vibreate.Vib_Light);
        var notes = Game.listCarpetPerfect.Count - 1;
        Sounds.PlayJumpPerfectSound(hero._pimbrelFly == FlyPimbrel.NONE ? notes : notes - GameManager.FlightSlices);
        hero._pimbrelFly = FlyPimbrel.NONE;
    }

    void ScorePlain(PimbrelMain hero, bool isFall)
    {
        var score = ScoreController.Instance!;
        skeletonAnimation.Play(isFall ? "anim_fail_right" : "anim_right");
        if (isFall) SlipUnder();
        Game.EndPerfeact();
        if (isFall && !score.isUniverse) Sounds.PlayFallMaxCollecitonCarpet();
        hero.PlayFx();
        score.currentPointToAdd = 1;
        score.AddScore();
        PointPoolControllerTest.Instance!.CreatePointPopup(Owner.Position, 1);
    }

    /// <summary>Moves a slice on whose edge the hero has landed further under the hero, so that the tower stays aligned.</summary>
    void SlipUnder() => Owner.MoveLocalXTo(MathF.CopySign(MaxOverhang, Owner.LocalPosition.X), SlipSeconds).Ease(Ease.OutBack);

    void CollectSkin()
    {
        CollectGift();
        SpawnCarpet.Instance!.userBooter = false;
        Game.isSkin = false;
        Game.hasSkin = false;
        checkSkin = false;
        var names = Game.minigame._nameSkinPimbrel;
        Game._nameSkinPimbre = names[Dice.Shared.Next(names.Count)];
        Game._CheckHaveSkin = true;
        Sounds.ChanSkinPimbrel();
        Log.Info("check skin");
    }

    void CollectShield()
    {
        CollectGift();
        SpawnCarpet.Instance!.userBooter = false;
        checkShield = false;
        Game.hasShield = false;
        Sounds.SoudShield();
        Game.Shield();
    }

    void CollectGift() => giftCarpet.ScaleTo(0, 0.25f).Ease(Ease.InBack).OnDone(() => giftCarpet.ActiveSelf = false);
}

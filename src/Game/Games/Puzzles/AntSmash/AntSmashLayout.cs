namespace Fazzle;

/// <summary>Layout of the meadow path with its ant hill, the hand on its stick, and the jar for the loads.</summary>
static class AntSmashLayout
{
    const int Path = -10, Zone = -5, Hill = -1, Ants = 0, Load = 1, Hand = 10, Burst = 11, Base = 12, Sign = 13;
    const float AntX = 960, AntY = 1290;

    public static void Build(SceneObject root, AntSmashLevel level)
    {
        root.Background("ant-smash/background");
        root.Place("Ground", 540, 1445).AddSprite("ant-smash/ground", Path);
        root.Place("Hill", 985, 1230).AddSprite("ant-smash/ant-hill", Hill);
        var jar = root.Place("Jar", 540, 1660).AddSprite("ant-smash/jar", Hand);
        root.Add(new AntSmash
        {
            requirement = level.requirement,
            duration = 0.09f,
            checkPoint = root.Place("StrikeZone", 640, 1372).AddSprite("ant-smash/strike-zone", Zone),
            checkSize = new Vector2(0.9f, 1.4f),
            text = AddSign(root, level.wanted),
            hand = AddHand(root),
            burst = AddBurst(root),
            collected = [.. Enumerable.Range(0, level.requirement).Select(i => AddCollected(jar, i, level.wanted))],
            antGenerate = AddHill(root, level, jar),
        });
        root.Place("Base", 230, 1310).AddSprite("ant-smash/hand-base", Base);
    }

    static SceneObject AddHand(SceneObject root)
    {
        var hand = root.Place("Hand", 230, 1250);
        hand.Part("Picture", 0, 256).AddSprite("ant-smash/hand", Hand);
        return hand;
    }

    static SceneObject AddBurst(SceneObject root)
    {
        var burst = root.Place("Burst", 640, 1320).AddSprite("ant-smash/slap", Burst);
        burst.ActiveSelf = false;
        return burst;
    }

    /// <summary>Adds a load to the jar, hidden until it is collected. The loads are arranged in rows behind the glass.</summary>
    static SceneObject AddCollected(SceneObject jar, int index, string loadName)
    {
        const int columns = 2;
        var load = jar.Part("Collected", 84 * (index % columns) - 42, 68 * (index / columns) - 66)
            .AddSprite("ant-smash/load-" + loadName, Hand - 1, 0.8f);
        load.LocalRotation = 16 - 30 * (index % columns);
        load.ActiveSelf = false;
        return load;
    }

    static AntGenerate AddHill(SceneObject root, AntSmashLevel level, SceneObject jar)
    {
        string[] loads = [level.wanted, .. level.others];
        var ants = root.Part("Ants");
        return ants.Add(new AntGenerate
        {
            list = [.. level.weights.Select(static (weight, id) => new ObjectDistribute(id, weight))],
            target = jar,
            antPrefab = id => NewAnt(ants, id, loads[id]),
        });
    }

    static Ant NewAnt(SceneObject ants, int id, string loadName)
    {
        var ant = SceneObject.Build("Ant", ants, o =>
        {
            o.Position = LevelBuilding.AtPixel(AntX, AntY);
            o.Layer = AntSmash.AntLayer;
            var figure = o.AddFigure("ant-smash/ant", Ants, "Walk");
            var load = o.Part("Load", 16, 76).AddSprite("ant-smash/load-" + loadName, Load);
            load.MoveLocalYTo(load.LocalPosition.Y + 0.05f, 0.16f).PingPong();
            o.Add(new BoxCollider { Size = new Vector2(0.5f, 0.7f), IsTrigger = true });
            o.Add(new Ant { antAnim = figure, load = load, id = id });
        });
        ant.LocalScale = new Vector2(0.4f);
        ant.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        return ant.Get<Ant>();
    }

    static Label AddSign(SceneObject root, string loadName)
    {
        var sign = root.Place("Sign", 540, 330).AddSprite("ant-smash/target-sign", Sign);
        sign.Part("Target", -170, -14).AddSprite("ant-smash/load-" + loadName, Sign + 1, 0.72f);
        return sign.Part("Text", 40, -14).AddText(46, Sign + 1);
    }
}

using Merge;
using Pomzig;

namespace Game.Tests;

public sealed class LevelEditorTests
{
    [Fact]
    public void A_level_can_be_laid_out_saved_and_loaded()
    {
        // Positions of the buttons in the bar of objects. Those of the fruits are in the order of their sizes.
        const int box = 0, cup = 3;
        using var host = new HeadlessHost(new GameSetup(Simulator.Simulation.Setup.Register, "merge-editor"));
        host.Run(0.5f);
        var editor = (UIEditMode)UIManager.Instance!.CurrentScreen!;
        Assert.Null(Scenes.Find<UILevelModeScreen>());
        DragTo(editor.buttonHolder, box, new Vector2(-2.25f, -3.15f));
        DragTo(editor.buttonHolder, cup, new Vector2(0.45f, -3.15f));
        // The first fruit lands above the grid and is picked up again. The second replaces it at the bottom of its cell.
        DragTo(editor.buttonFruitHolder, (int)FruitType.Size2, new Vector2(0, 2.9f));
        Drag(UITutorial.WorldToScreenPoint(new Vector2(0, 2.9f)), new Vector2(-1.35f, -3.15f));
        DragTo(editor.buttonFruitHolder, (int)FruitType.Size3, new Vector2(-1.35f, -3.15f));
        DragTo(editor.buttonFruitHolder, (int)FruitType.Size5, new Vector2(2.25f, -3.15f));
        host.Tap("Freeze");
        host.Tap(UITutorial.WorldToScreenPoint(editor.adventureMode.itemContainer.GetAllBelow<Fruit>()[1].position));
        host.Tap("Top/Chain");
        host.Tap("Top/Save");
        Check();

        host.Tap("Top/Load");
        host.Run(0.5f);
        host.Tap("Top/Save");
        Check();

        void Check()
        {
            var saved = Json.Read<LevelData>(DataFolder.ReadText("Levels/Level_Edit/Level00001.json")!)!;
            Assert.Equal([ObjectIds.Box, ObjectIds.Chain], saved.items.Select(static item => item.itemID).Order());
            Assert.Equal([(FruitType.Size3, false), (FruitType.Size5, true)],
                saved.fruits!.Select(static f => (f.fruitType, f.inIce)).Order());
            Assert.Single(saved.cups!);
            Assert.True(saved.chainData!.hasChain);
        }

        void DragTo(SceneObject bar, int index, Vector2 position) =>
            Drag(bar.Children.Where(static c => c.ActiveSelf).ElementAt(index).Position, position);

        void Drag(Vector2 from, Vector2 position)
        {
            host.Drag(from, UITutorial.WorldToScreenPoint(position));
            host.Run(0.6f);
        }
    }
}

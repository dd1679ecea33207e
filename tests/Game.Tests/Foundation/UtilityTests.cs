using duzero.sdk;
using master;

namespace Game.Tests;

public sealed class UtilityTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Numbers_are_rounded_to_decimal_places()
    {
        Assert.Equal(2f, MasterHelper.Round(2.5f, 0));
        Assert.Equal(4f, MasterHelper.Round(3.5f, 0));
        Assert.Equal(-2f, MasterHelper.Round(-2.5f, 0));
        Assert.Equal(1.3f, MasterHelper.Round(1.26f, 1), 1e-6f);
        Assert.Equal(1.2f, MasterHelper.Floor(1.29f, 1), 1e-6f);
        Assert.Equal(1.3f, MasterHelper.Ceil(1.21f, 1), 1e-6f);
    }

    [Theory]
    [InlineData("Zoë O'Neill-Смит 3.", true)]
    [InlineData(" Zoë", false)]
    [InlineData("a_b", false)]
    [InlineData("a@b", false)]
    [InlineData("Zoë\n", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void A_name_may_contain_letters_of_any_script(string? name, bool valid) => Assert.Equal(valid, MasterHelper.ValidateName(name));

    [Fact]
    public void Unknown_enum_values_fall_back_to_the_default_if_there_is_one()
    {
        Assert.Equal((Level_type)7, MasterHelper.CovertToEnum<Level_type>(7));
        Assert.Equal(Level_type.Classic, MasterHelper.CovertToEnum(7, Level_type.Classic));
        Assert.Equal(Level_type.Normal, MasterHelper.CovertToEnum("Normal", Level_type.Classic));
        Assert.Equal(Level_type.Common, MasterHelper.CovertToEnum<Level_type>("normal"));
    }

    [Fact]
    public void Sorting_and_shuffling_keep_every_element()
    {
        var numbers = Enumerable.Range(0, 50).ToList();
        numbers.Shuffle(10, 1000);
        Assert.Equal(Enumerable.Range(0, 10), numbers.Take(10));
        Assert.NotEqual(Enumerable.Range(10, 40), numbers.Skip(10));
        SortCtrl.Sort(numbers, (a, b) => a > b, SortCtrl.ESortType.QuickSort);
        Assert.Equal(Enumerable.Range(0, 50).Reverse(), numbers);
    }

    [Fact]
    public void A_deep_copy_shares_nothing_with_the_original()
    {
        var source = new DataResource(new(RES_type.BOOSTER, 2), 5);
        var copy = source.CloneDeep()!;
        copy.dataTypeResource.id = 9;
        Assert.Equal(2, source.dataTypeResource.id);
        Assert.Equal(5, copy.amount);
        Assert.Null(MasterHelper.JsonDeserialize<DataResource>("{"));
    }

    [Fact]
    public void List_views_are_created_reused_or_hidden_as_needed()
    {
        var holder = new SceneObject("holder");
        var template = new SceneObject("row").Add<PoolListT>();
        var views = new List<PoolListT>();
        MasterHelper.InitListObj(4, template, views, holder, (view, i) => view.Owner.ActiveSelf = i != 1);
        Assert.Equal([true, false, true, true], views.Select(v => v.Owner.IsActive));
        MasterHelper.InitListObj(["a", "b"], template, views, holder, null);
        Assert.Equal([true, false, false, false], views.Select(v => v.Owner.IsActive));
        Assert.Equal(4, holder.Children.Count);
        Assert.False(template.Owner.IsActive);
    }

    [Fact]
    public void A_read_only_view_refuses_changes()
    {
        var view = new ReadOnlyDictionary<string, int>(new Dictionary<string, int> { ["a"] = 1 });
        Assert.Equal(1, view["a"]);
        Assert.Equal("This dictionary is read-only", Assert.Throws<NotSupportedException>(() => view["b"] = 2).Message);
        Assert.Single(view);
    }

    [Fact]
    public void Subtypes_are_found_by_their_base_type() =>
        Assert.Contains(typeof(SingletonObjManager), MasterHelper.GetAllTypesThatImplement<Component>());
}

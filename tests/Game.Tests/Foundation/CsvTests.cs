using duzero.sdk;

namespace Game.Tests;

public sealed class CsvTests
{
    [Theory]
    [InlineData("1,\"a,b\",c", "1|a,b|c")]
    [InlineData("\"a\"\"b\\\"c\\nd\",x\\n", "a\"b\"c\nd|x\\n")]
    [InlineData("\"x\"y,z", "x|y|z")]
    [InlineData("a,,b,\n", "a||b")]
    [InlineData("\"a\nb\",c\r\n\r\n\nd,e", "a\nb|c/d|e")]
    [InlineData("\uFEFFa,\"\"", "a|")]
    [InlineData("", "")]
    public void Commas_and_line_breaks_separate_cells_and_rows_only_outside_quotes(string text, string rows) =>
        Assert.Equal(rows, string.Join("/", CSVSerializer.ParseCSV(text, ',').Select(r => string.Join("|", r))));

    [Fact]
    public void Columns_fill_the_fields_of_the_same_name()
    {
        const string header = "Level,Require Time,speed,sizes,names,kind,hard,other";
        var levels = CSVSerializer.Deserialize<Level>(header + "\n12.5,3,0.5,1|2|3,a||b,Classic,TRUE,x\n3");
        var first = levels[0];
        Assert.Equal(12, first.level);
        Assert.Equal(7, first.requireTime);
        Assert.Equal(0.5f, first.Speed);
        Assert.Equal(Level_type.Classic, first.kind);
        Assert.True(first.hard);
        Assert.Equal([1, 2, 3], first.sizes);
        Assert.Equal(["a", "", "b"], first.names);
        Assert.Equal(3, levels[1].level);
        Assert.Equal(1f, levels[1].Speed);

        var byName = CSVSerializer.DeserializeIdValue<Level>("id,value\nlevel ,4\nrequireTime,9", 0, 1);
        Assert.Equal(4, byName.level);
        Assert.Equal(9, byName.requireTime);
    }

    [Theory]
    [InlineData("")]
    [InlineData("level,level\n1,2")]
    [InlineData("level\nx")]
    public void An_invalid_table_is_rejected_as_a_whole(string text) =>
        Assert.ThrowsAny<Exception>(() => CSVSerializer.Deserialize<Level>(text));

    [Fact]
    public void Written_tables_can_be_read_back()
    {
        Assert.Equal("Level,LevelUse\n3,5\n4,6",
            CSVSerializer.Serialize<Row>([new() { Level = 3, LevelUse = "5" }, new() { Level = 4, LevelUse = "6" }]));
        Assert.Equal("Level,LevelUse\n", CSVSerializer.Serialize<Row>([]));

        string[] texts = ["", "a,b", "say \"hi\"", "two\r\nlines", "c:\\names", "\"", "\\\"", ","];
        var read = CSVSerializer.Deserialize<Row>(CSVSerializer.Serialize(texts.Select(t => new Row { LevelUse = t }).ToList()));
        Assert.Equal(texts, read.Select(r => r.LevelUse));
        Assert.Throws<FormatException>(() => CSVSerializer.Serialize<Row>([new() { LevelUse = "a,\\n" }]));
    }

    public sealed class Level
    {
        public int level;
        public int requireTime = 7;
        float speed = 1;
        public int[] sizes = [];
        public string[] names = [];
        public Level_type kind;
        public bool hard;
        public string? text;
        public float Speed => speed;
    }

    public sealed class Row
    {
        public int Level;
        public string LevelUse = "";
    }
}

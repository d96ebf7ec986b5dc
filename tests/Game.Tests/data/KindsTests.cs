namespace EmberWilds.Tests;

/// <summary>The names in code and the rows of the tables are written apart; here they meet.</summary>
public sealed class KindsTests : IDisposable
{
    private readonly TestGame _game = new();

    public KindsTests() => GdeRootUtil.init();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_named_item_has_a_record() =>
        Assert.All(
            Values<string>(typeof(ItemKey)),
            key => Assert.NotNull(GdeRootUtil.getRootData<GDEItemRootData>(key))
        );

    [Fact]
    public void Every_named_buff_has_a_record_of_a_named_kind()
    {
        int?[] kinds = Values<int?>(typeof(BuffKind));
        Assert.All(
            Values<string>(typeof(BuffKey)),
            key => Assert.Contains(GdeRootUtil.getRootData<GDEBuffRootData>(key)?.sub_type, kinds)
        );
    }

    private static T[] Values<T>(Type names) => [.. names.GetFields().Select(field => (T)field.GetValue(null)!)];
}

using Engine;

namespace EmberWilds.Tests;

public sealed class DecorationTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Decorations_swing_on_while_the_game_is_paused()
    {
        _game.World.Clock.Scale = 0;
        var o = _game.World.Scenes.Make("lamp");
        o.Position = new(2, 3);
        o.Add(
            new TweenMoveLoop
            {
                skipTime = 1,
                moveTime = 1,
                moveTipY = 5,
                initYOuter = 1,
            }
        );
        float low = 3,
            high = 3;
        for (int i = 0; i < 200; i++)
        {
            _game.World.Frame(Clock.Step);
            (low, high) = (Math.Min(low, o.Position.Y), Math.Max(high, o.Position.Y));
        }
        Assert.Equal((-2, 8, 2), (MathF.Round(low), MathF.Round(high), o.Position.X));
    }

    [Fact]
    public void Rare_things_shine_in_front_and_behind()
    {
        var cell = _game.World.Scenes.Make("shine");
        cell.Active = false;
        var front = Layer(cell);
        var behind = Layer(new SceneObject(_game.World, "down", cell));
        front.showShine(5);
        var shown = new List<(string, string)>();
        for (int i = 0; i < 100; i++)
        {
            _game.World.Frame(Clock.Step);
            shown.Add((front.mySprite!.Art, behind.mySprite!.Art));
        }
        Assert.Equal(
            Enumerable
                .Range(1, 18)
                .Select(n =>
                    ($"Res_Texture/ui/#break_rarity/5/up/b_r_{n}", $"Res_Texture/ui/#break_rarity/5/down/b_r_{n}")
                ),
            shown.Distinct().Where(s => s != ("", ""))
        );

        static UI_Loop_Anim Layer(SceneObject o) =>
            o.Add(new UI_Loop_Anim { mySprite = o.Add(new Image()), isLoadRes = true });
    }

    [Fact]
    public void Scripts_get_single_pictures_of_a_drawing()
    {
        var picture = AtlasesLoader.LoadAtlasSprite("Res_Texture/item/item_1001");
        Assert.Equal("Res_Texture/item/item_1001", picture?.Name);
        Assert.Null(AtlasesLoader.LoadAtlasSprite("item_1001"));
        Assert.Null(AtlasesLoader.LoadAtlasSprite("no/such"));
        _game.ExpectError("图集不存在:item_1001");
        _game.ExpectError("图集加载失败:no/such");
    }
}

/*
 * Checks the object pool, hit effects, camera shake, loot, the test for a cleared area and the
 * drawing order of attached pictures. Much of the tested code takes its surroundings from the
 * static Registry, so the tests fill in the hero, monsters, effects or flags there before they
 * call it. Small factory methods supply the objects, some of them copied from the game's own
 * templates. Where an effect needs time, the test runs the world before it looks at the result.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace EmberWilds.Tests;

public sealed class BattleServiceTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    private SceneObject Make(string name, Vector2 at = default) =>
        new(_game.World, name) { LocalPosition = at };

    private SceneObject Copy(string template) => _game.World.Templates.Find(template)!.Clone(parent: null);

    /// <summary>
    /// The item comes from a real template but is handed over with its V_Collect disabled.
    /// </summary>
    private V_Collect FloorItem()
    {
        var item = Copy("LoadPrefab/DropItem/item_hp1").Get<V_Collect>();
        item.Enabled = false;
        return item;
    }

    /// <summary>
    /// A boss key with the text "null" marks an ordinary monster. The monster is entered in
    /// Registry.Monsters by hand, since the tests of the cleared area depend on that list.
    /// </summary>
    private V_Monster Monster(string boss = "null", bool isInRoom = false)
    {
        var monster = Copy("LoadPrefab/monster_pb/peopleA").Get<V_Monster>();
        (monster.BossKey, monster.isInRoom, monster.Enabled) = (boss, isInRoom, false);
        Registry.Monsters.Add(monster);
        return monster;
    }

    /// <summary>
    /// Counts the spawn messages that reach a component, here one that sits on a child of the
    /// pooled object.
    /// </summary>
    private sealed class Listener : Component
    {
        public int Spawned;

        protected override void OnSpawned() => Spawned++;
    }

    [Fact]
    public void A_pool_hands_out_objects_that_were_returned_to_it()
    {
        _game.World.Templates.Declare("spark", XElement.Parse("<obj name='spark'><obj name='light'/></obj>"));
        var template = _game.World.Templates.Find("spark")!;
        SceneObject first = UltimatePool.spawn(template)!,
            second = UltimatePool.spawn(template)!;
        // The listener is added after the first spawn, so its count of 1 below can come only from
        // the reuse.
        var listener = first.Child("light")!.Add<Listener>();
        Assert.NotSame(first, second);
        UltimatePool.despawn(first);
        // isNewCopy passes over the waiting object without using it up, so the next ordinary spawn
        // still gets it.
        Assert.NotSame(first, UltimatePool.spawn(template, isNewCopy: true));
        Assert.Same(first, UltimatePool.spawn(template));
        Assert.Equal((true, 1), (first.ActiveInHierarchy, listener.Spawned));

        var room = Make("room");
        first.SetParent(new SceneObject(_game.World, "floor", room));
        // Without leavesParent the returned object stays under the room. Once the room is switched
        // off, the pool must not hand the object out, because it would be invisible there.
        UltimatePool.despawn(first);
        room.Active = false;
        Assert.NotSame(first, UltimatePool.spawn(template));
        // With leavesParent the object is freed from the inactive room and can be handed out
        // again, although the room is still off.
        UltimatePool.despawn(first, leavesParent: true);
        Assert.Same(first, UltimatePool.spawn(template));

        // A missing template gives null and logs an error that names the asker, so the log shows
        // who made the call.
        Assert.Null(UltimatePool.spawn(template: null, asker: "who"));
        _game.ExpectError("who");
    }

    [Fact]
    public void Effects_are_found_by_name()
    {
        _game.World.Templates.Declare("boom", XElement.Parse("<obj name='boom'/>"));
        Registry.NamedEffects = [_game.World.Templates.Find("boom")!];
        // The target needs a parent of its own, because the effect is placed beside the target
        // under that parent and not under the target itself.
        var target = new SceneObject(_game.World, "target", Make("room"));
        var effect = Util.fastPlayEffectPb("boom", target, new(2, 2))!;
        Assert.Equal((target.Parent, new Vector2(2)), (effect.Parent, effect.LocalScale));
        Assert.Null(Util.fastPlayEffectPb("bang", target: null, Vector2.One));
    }

    [Fact]
    public void A_figure_that_is_hit_gets_its_colours_back()
    {
        // The figure's own colour is not pure white, so a reset to plain white instead of the
        // given colour would be noticed.
        var own = new Colour(0.9f, 1, 1);
        for (int i = 0; i < 10; i++)
        {
            var sprite = Make("body").Add(new Sprite { Tint = own });
            // Even rounds use setHurtColor and odd ones FlashWhenHit. A hit may show as a flash or
            // as a changed tint, but in rounds 7 and 9 neverWhite is set and only the tint may
            // change.
            if (i % 2 == 0)
                Util.setHurtColor(sprite, own);
            else
                Util.FlashWhenHit(sprite, own, neverWhite: i > 5);
            Assert.True(sprite.Flash > 0 || sprite.Tint != own);
            Assert.False(i > 5 && i % 2 == 1 && sprite.Flash > 0);
            // After 0.4 seconds the flash must be gone and the tint must equal the given colour
            // exactly.
            _game.Run(0.4f);
            Assert.Equal((0, own), (sprite.Flash, sprite.Tint));
        }
    }

    [Fact]
    public void Only_one_camera_shake_runs_at_a_time()
    {
        Registry.cameraShake = Make("camera").Add<CameraShake>();
        Registry.IsInLimitChallenge = true;
        Util.shakeCamera(ShakeKind.ShipBlast);
        // The second request comes while the first shake is running and is dropped, so strength
        // and count remain those of ShipBlast.
        Util.shakeCamera(ShakeKind.Shot);
        Assert.Equal(
            (new Vector2(0.1f), 7),
            (Registry.cameraShake.shakeStrong, Registry.cameraShake.shakeCount)
        );
        _game.Run(0.1f);
        Assert.NotEqual(default, _game.World.Camera.ShakeOffset);
        // After 0.7 seconds in all the camera is at rest, but new shakes are still held back. That
        // pause is over by 0.9 seconds.
        _game.Run(0.6f);
        Assert.Equal((default, true), (_game.World.Camera.ShakeOffset, Registry.MustShakeWait));
        _game.Run(0.2f);
        Assert.False(Registry.MustShakeWait);
    }

    [Fact]
    public void Things_fan_out_around_a_monster()
    {
        var monster = Monster();
        (monster.Middle, monster.Feet) = (Make("blood", new(5, 2)), Make("box", new(5, 1)));
        float[] sides =
        [
            .. Enumerable
                .Range(0, 5)
                .Select(i =>
                {
                    var item = FloorItem();
                    // The place in the fan alternates between left and right in steps of 0.2:
                    // place 0 is the middle, 1 and 2 lie at -0.2 and 0.2, 3 and 4 at -0.4 and 0.4.
                    // The items are thrown one after another, each with 1.4 seconds to land.
                    new FloorDrop(monster.Object, item, i).Throw();
                    _game.Run(1.4f);
                    Assert.InRange(item.Position.Y, 0.8f, 1);
                    return MathF.Round(item.Position.X - 5, 3);
                }),
        ];
        Assert.Equal([0, -0.2f, 0.2f, -0.4f, 0.4f], sides);
    }

    [Theory]
    [InlineData("boomCar_3", false, 1.3f)]
    [InlineData("fence", false, 1)]
    [InlineData("boomCar_3", true, 0.8f)]
    public void Things_from_a_prop_fall_straight_down(string dropper, bool isFloorNarrow, float fall)
    {
        Registry.IsFloorNarrow = isFloorNarrow;
        // End is null because a prop has no target point for its things, only a depth to fall. The
        // exploding car uses 1.3 and the fence 1, but a narrow floor shortens the car's fall to
        // 0.8.
        var drop = new FloorDrop(Make(dropper, new(3, 3)), FloorItem(), placeInFan: 0);
        Assert.Equal((new Vector2(3, 3), null, fall), (drop.Start, drop.End, drop.FallDepth));
    }

    [Fact]
    public void The_world_boss_drops_loot_only_31_times_a_day()
    {
        Registry.IsInWorldBossFight = true;
        var boss = Make("boss");
        int Drop()
        {
            // A new order is built for each call, so the daily limit cannot be kept in the order
            // and must be remembered elsewhere between calls.
            var order = new DropSerObj("drop_null");
            order.Things = [new CollectObj(ItemKey.Biscuit, 1, withoutAffixes: true)];
            return Util.dropItem(boss, order);
        }
        // The calls run in sequence: 31 of them report one dropped thing, and the last two report
        // none.
        int[] counts = [.. Enumerable.Range(0, 33).Select(_ => Drop())];
        Assert.Equal([.. Enumerable.Repeat(1, 31), 0, 0], counts);
    }

    [Theory]
    [InlineData(20, 1000)]
    [InlineData(10, 500)]
    public void A_monster_below_the_heros_level_gives_less_experience(int monsterLevel, long taught)
    {
        var player = Registry.Player = new PlayerObj(20);
        player.init();
        var monster = Monster();
        monster.curLevel = monsterLevel;
        // The total is read after init and compared as a difference, so experience that the hero
        // already has does not matter.
        long before = player.TotalExperience;
        // Experience is credited within this call, as no frame runs before the total is read. At
        // the hero's level of 20 the full 1000 arrive, at monster level 10 half of it.
        Util.dropOneItem(monster.Object, new CollectObj(ItemKey.Experience, 1000));
        Assert.Equal(taught, player.TotalExperience - before);
    }

    [Fact]
    public void The_way_is_open_when_few_enemies_are_left()
    {
        Monster(isInRoom: true);
        Monster();
        var third = Monster();
        Assert.True(Util.IsAreaCleared(tooManyMonsters: 3));
        Assert.False(Util.IsAreaCleared(tooManyMonsters: 2));
        // A dead monster no longer counts although it is still in the list, so the limit of 2 that
        // failed just before is now met.
        third.isDead = true;
        Assert.True(Util.IsAreaCleared(tooManyMonsters: 2));

        // A living boss blocks the way whatever the limit, and the flag set below does not change
        // that by itself.
        var boss = Monster("boss_1");
        Assert.False(Util.IsAreaCleared(tooManyMonsters: 99));
        Registry.IsChapterWonOrBossEntering = true;
        Assert.False(Util.IsAreaCleared(tooManyMonsters: 99));
        const int mapOfPassableBoss = 506;
        // On this map, with the flag still set, the same boss no longer blocks the way.
        _game.Player.cur_map_id = mapOfPassableBoss;
        Assert.True(Util.IsAreaCleared());
        // Once the boss is destroyed and the check has run, the list must not hold it any more.
        boss.Object.DestroyNow();
        Assert.True(Util.IsAreaCleared());
        Assert.DoesNotContain(boss, Registry.Monsters);
    }

    [Fact]
    public void Health_bars_and_child_pictures_are_drawn_in_front_of_their_object()
    {
        Sprite Picture(string name) => Make(name).Add<Sprite>();
        var monster = Monster();
        (monster.hpBarSp, monster.hpBarFlipSp, monster.hpBarBgSp) = (
            Picture("bar"),
            Picture("flipped"),
            Picture("back")
        );
        // A disabled bar is passed over and keeps order 0, while the flipped bar and the
        // background are placed relative to the body's 400.
        monster.hpBarSp.Enabled = false;
        var body = monster.Object.Add<Sprite>();
        var sort = monster.Object.Add(
            new SortLiveUtil
            {
                elem_type = SortLiveUtil.Monster,
                Picture = body,
                vMonster = monster,
                StandsStill = false,
            }
        );
        Util.updateOrderBySort(sort, order: 400);
        Assert.Equal(
            new
            {
                Body = 400,
                Bar = 0,
                FlippedBar = 400 + 10, // the health bar and its background are drawn in front of the monster
                Ground = 400 + 5,
            },
            new
            {
                Body = body.Order,
                Bar = monster.hpBarSp.Order,
                FlippedBar = monster.hpBarFlipSp.Order,
                Ground = monster.hpBarBgSp.Order,
            }
        );

        var children = Make("shelf")
            .Add(new M_SortChild { itemShowSpArr = [Picture("a"), Picture("b"), Picture("c")] });
        // The inactive middle picture gets no order and uses up no number, so with order 600 its
        // neighbours get 681 and 682 without a gap.
        children.itemShowSpArr[1].Object.Active = false;
        Util.updateOrderBySort(
            children.Object.Add(new SortLiveUtil { Picture = Picture("shelf"), childSort = children }),
            order: 600
        );
        Assert.Equal([681, 0, 682], children.itemShowSpArr.Select(c => c.Order));
    }
}

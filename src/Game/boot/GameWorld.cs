/*
 * Builds a World and fills it with what is particular to this game. Make sets plain values first,
 * such as the sorting layers and the contact layers, then registers the minds of monsters and
 * allies, and hangs in callbacks for windows, sounds and waiting. The callbacks read Registry and
 * other static state whenever they are called, so they follow the scene in play and must cope with
 * a Hud, hero or cover that is null.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds;

/// <summary>Makes a world that knows this game: its sorting layers, which contact layers touch, and its components.</summary>
public static class GameWorld
{
    /// <summary>The sorting layer of objects that are active but not drawn.</summary>
    public const string UnseenLayer = "Default";

    /// <summary>The sorting layer of all objects and figures that stand on the ground.</summary>
    public const string StandingLayer = "live_idx";

    public const string OverheadLayer = "live_up_idx";

    /// <summary>
    /// Drawn below StandingLayer, since it comes earlier in Layers; the place in that array
    /// decides, not the text of the name.
    /// </summary>
    public const string BehindFiguresLayer = "front_building_idx";
    public const string BelowFlyingLootLayer = "custom_1_idx";
    /// <summary>
    /// The lowest layer that is drawn, because UnseenLayer, the one before it in Layers, is hidden.
    /// </summary>
    public const string FloorLayer = "floor_idx";

    /// <summary>
    /// Lies below WreckLayer, although the digits in the two names run the other way.
    /// </summary>
    public const string CorpseLayer = "dead_idx_2";
    public const string WreckLayer = "dead_idx_1";
    public const string BuildingLayer = "building_idx";
    public const string FlyingLootLayer = "bullet_idx";
    public const string AboveStandingLayer = "custom_2_idx";

    public const string SkyLayer = "sky_idx";

    /// <summary>All sorting layers, from the ground up.</summary>
    private static readonly string[] Layers =
    [
        UnseenLayer,
        FloorLayer,
        CorpseLayer,
        WreckLayer,
        BuildingLayer,
        BehindFiguresLayer,
        BelowFlyingLootLayer,
        FlyingLootLayer,
        StandingLayer,
        AboveStandingLayer,
        OverheadLayer,
        SkyLayer,
    ];

    /// <summary>How loud the music is compared with the effects: 3 dB louder.</summary>
    private const float MusicLevel = 1.4f;

    /// <summary>
    /// Call this before code that reads tables through MasterData or draws by sorting layer, as
    /// both are set up here.
    /// </summary>
    public static World Make(WorldSetup setup)
    {
        var world = new World(setup);
        // Set through the type and not the world, so a later call of Make replaces it with the
        // newer world's content.
        MasterData.Files = world.Content;
        world.SortingLayers.Names = Layers;
        world.SortingLayers.Hidden = new HashSet<string> { UnseenLayer };
        world.Effects.SortingLayer = StandingLayer;
        world.Effects.HurtLayer = "monster_attack";
        world.Effects.FriendlyLayer = "player_attack";
        // Asks LateFight at the time of each question, so a change of IsOn counts without setting
        // this again.
        world.Clutter.IsMinded = static () => LateFight.IsOn;
        DeclareContacts(world.ContactLayers);
        MonsterMinds.Register();
        AllyMinds.Register();
        world.Interface.BackPressed = () => OpenWindows.CloseTop();
        world.Sounds.Music.Volume = MusicLevel;
        world.Interface.ClickedWithoutSound = button =>
            Audio_Util.Play(button.Sound == "" ? "ui_click" : button.Sound);
        // A key that costs gold may answer only when it calls for Enter itself; a key that costs
        // none may answer in either case.
        world.Interface.MayAnswer = static key => key.CallsForEnter || !GoldKeys.CostsGold(key);
        world.Interface.OnlySelects = static key => key.Object.Find<IChoosable>() != null;
        world.Interface.TypedUndrawable = () => Announce.Toast("游戏无法显示该字符，不能输入");
        // Covers the title scene too: before there is a Hud, the game counts as waiting until the
        // title scene is ready.
        world.KeepsWaiting = () => Entrance.IsOnTheWay;
        // Without a Hud this is false, unlike KeepsWaiting, which then goes by the title scene.
        world.HidesScene = () => Registry.Hud is { LoadingScreen.Active: true };
        // Dark means wholly black: a cover with Alpha 0.9, or one whose object is inactive in the
        // hierarchy, doesn't count. Either the general cover or the hero's travel cover is enough.
        world.IsSceneDark = () =>
            Registry.BlackCover is { Object.ActiveInHierarchy: true, Alpha: 1 }
            || Registry.Hero is { TravelCover.IsBlack: true };
        return world;
    }

    /// <summary>Declares which contact layers touch.</summary>
    private static void DeclareContacts(ContactLayers layers) =>
        layers
            .Meet("feet", "wall")
            .Meet("player_box", "zone", "pickup", "sort_strip")
            .Meet("pick_box", "pickup")
            .Meet("player_attack", "monster_hurt", "breakable", "wall_hurt")
            .Meet("monster_attack", "player_hurt")
            .Meet("floor_hazard", "foot_hurt")
            .Meet("aim_zone", "target")
            .Meet("player_mine", "monster_hurt")
            .Meet("monster_mine", "player_hurt")
            .Meet("smoke", "monster_box")
            .Meet("sort_strip", "monster_box", "pet_box")
            // the space shooter
            .Meet(FieldLayer.Ship, FieldLayer.Enemies, FieldLayer.Borders, FieldLayer.RightBorder)
            .Meet(FieldLayer.Borders, FieldLayer.Enemies, FieldLayer.Borders)
            .Meet(FieldLayer.Background, FieldLayer.RightBorder, FieldLayer.Background)
            // the adventure: its ground, its hero duzu, the enemies, and what only the player triggers
            .Meet(Layer_name.Terrain, Layer_name.Terrain)
            .Meet(
                Layer_name.Player,
                Layer_name.Enemy,
                Layer_name.Trigger,
                Layer_name.SceneBoundary,
                Layer_name.OneWayPlatform,
                Layer_name.Stairs,
                Layer_name.Pushable,
                Layer_name.Water
            )
            .Meet(Layer_name.Enemy, Layer_name.Enemy, Layer_name.SceneBoundary, Layer_name.Water);
}

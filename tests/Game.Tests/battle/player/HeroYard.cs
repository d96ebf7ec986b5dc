/*
 * Puts the real hero into the monsters' yard and gives tests what they need to arm him, place
 * monsters and let time pass. The constructor swaps the yard's own target for the hero, registers
 * the templates and scene objects that his weapons use and fills the bag with ammunition. After
 * that, Play is the loop that carries the stick's direction into each frame, at the frame rate the
 * test has chosen. Much of the state lives in the Registry and the object pools, not in this
 * class.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

/// <summary>The monsters' yard with the real hero in it.</summary>
public class HeroYard : MonsterYard
{
    public const int Rounds = 200;

    public V_Player Hero { get; }
    public V_PlayerInput Controls => Hero.Movement;
    public WeaponObj InHand => Player.Weapons.InHand!;

    /// <summary>Null when the stick is let go.</summary>
    public Vector2? Stick { get; set; }
    public float FramesASecond { get; set; } = 50;

    public HeroYard()
    {
        // The yard's own target goes first, so that the monsters are left with the hero alone.
        Target.Object.Destroy();
        var made = World.Templates.Make("main/player")!;
        Registry.HeroObject = made;
        Registry.Hero = Hero = made.Get<V_Player>();
        Registry.SmallCasing = World.Templates.Find("hits/danke1_pb");
        Registry.LargeCasing = World.Templates.Find("hits/danke2_pb");
        Registry.RevolverBlast = World.Templates.Find("hits/zuo_lun_boom_pb");
        Registry.HeavyHit = World.Templates.Find("hits/hit_light_gun_bang_pb");
        Registry.AirCannonHit = World.Templates.Find("hits/hit_light_blue_pb");
        World.Scenes.Make("fire").Add(new UI_FIRE());
        Registry.mainCamera = World.Camera;
        World.Scenes.Make("camera").Add(new CameraMount());
        for (int kind = 1; kind <= 4; kind++)
            Player.Bag.Items.Add(new CollectObj($"bullet{kind}", Rounds));
        // A few frames let the new objects start up before a test touches them.
        Play(0.1f);
    }

    public static void HoldFireKey(bool isHeld = true) => Registry.IsAttackHeld = isHeld;

    /// <param name="familyKey">near1 to near7 are blades, usp1 to usp6 handguns and ak1 to ak7 long guns, in the order of <see cref="WeaponFamily"/>.</param>
    public WeaponObj Take(string familyKey, int level = 10)
    {
        // The key joins family, level and rarity, so two levels of one family are two different
        // items.
        var item = new CollectObj($"{familyKey}_{level}_{Rarity.Blue}", 1);
        Player.Bag.Items.Add(item);
        var weapons = Player.UsualWeapons;
        weapons.changeOneWeapon(item);
        // The wait between two changes is cleared before this one, so that it happens at once, and
        // again after it, so that a test can change weapons straight away.
        Controls.ChangesAgainAt = -1;
        Controls.changeCurUseWeapon(Array.FindIndex(weapons.Slots, weapon => weapon?.Item == item));
        Controls.ChangesAgainAt = -1;
        return InHand;
    }

    public V_Monster Post(Vector2 offset)
    {
        var monster = Release("normal", Hero.Position + offset, thinks: false);
        monster.Stats.curHp = monster.Stats.maxHp = 100_000_000;
        Play(0.06f);
        return monster;
    }

    public static List<V_Bullet> Bullets() => Flying<V_Bullet>();

    /// <summary>
    /// Takes a snapshot of the active copies in all pools. Copies without the wanted component come
    /// out as null, and OfType drops them.
    /// </summary>
    public static List<T> Flying<T>()
        where T : Component =>
        [
            .. UltimatePool
                .poolManager.pools.Values.SelectMany(group => group.pool)
                .Where(copy => copy.Active)
                .Select(copy => copy.Find<T>())
                .OfType<T>(),
        ];

    public void Play(float seconds)
    {
        // Time is rounded to whole frames: 0.3 s at 144 frames a second is 43.2, so 43 are played.
        // Less than half a frame plays nothing.
        for (int i = 0; i < MathF.Round(seconds * FramesASecond); i++)
        {
            if (Stick is { } way)
                Controls.moveByJoy(way);
            World.Frame(1 / FramesASecond);
        }
    }
}

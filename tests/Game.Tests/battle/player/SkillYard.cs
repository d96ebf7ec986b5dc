/*
 * Extends the hero's yard for skill tests: the constructor fills static Registry fields with
 * object templates and gives the hero a component that checks his buffs on every update. Tests
 * strike the hero through Hit, which measures by way of LostBy, so they get the health that was
 * really lost and not the amount dealt.
 */
using Engine;

namespace EmberWilds.Tests;

/// <summary>The hero's yard with the templates that his skills need.</summary>
public class SkillYard : HeroYard
{
    public V_Player_Follower_Normal Body => Hero.HitBody;

    public SkillYard()
    {
        foreach (
            var field in typeof(Registry).GetFields().Where(field => field.FieldType == typeof(SceneObject))
        )
        {
            if (
                field.Name.StartsWith("core_skill")
                || field.Name.Contains("boom")
                || field.Name.StartsWith("skill_7")
            )
                field.SetValue(
                    null,
                    World.Templates.Find((field.Name == "land_boom_1_pb" ? "skills/" : "hits/") + field.Name)
                );
        }
        Hero.Object.Add(new BuffClock());
    }

    public static long Lost(V_Monster monster) => monster.Stats.maxHp - monster.Stats.curHp;

    /// <summary>
    /// The result is negative if the deed heals the player.
    /// </summary>
    public static long LostBy(Action deed)
    {
        var player = Registry.Player;
        long before = player.Health;
        deed();
        return before - player.Health;
    }

    public long Hit(long amount, int type = HurtType.AnySkill) =>
        LostBy(() => Body.hurt(attacker: null, type, new DamageObj(HitKind.Plain, amount)));

    public static CollectObj Gear(int subType, float seconds)
    {
        var item = new CollectObj(ItemKey.HandgunBullets, 1) { Record = new() { subType = subType } };
        item.KitRecord = item.BodyToolRecord = new()
        {
            value1 = 1,
            value1_ps = seconds,
            value2 = seconds,
        };
        return item;
    }

    private sealed class BuffClock : Component
    {
        protected override void Update() => Object.Get<V_Player_Follower_Normal>().CheckBuff();
    }
}

using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public sealed class BossSkillTests : MonsterYard
{
    private const string Little = "little_boss_";

    public BossSkillTests()
    {
        string[] beginnings = ["skill_", "posion_", "ice_boom_2"];
        foreach (var field in typeof(MyGameGolbal).GetFields())
        {
            if (field.FieldType == typeof(SceneObject) && beginnings.Any(field.Name.StartsWith))
                field.SetValue(null, World.Templates.Find("hits/" + field.Name));
        }
    }

    [Fact]
    public void Every_boss_gets_through_its_whole_order_when_it_is_badly_hurt()
    {
        var stuck = new List<string>();
        foreach (var record in GdeRootUtil.GetAllGDEData(typeof(GDEBossRootData))!)
        {
            var boss = Boss(record.Key);
            boss.monsterObj.curHp = boss.monsterObj.maxHp * 4 / 10;
            // Three rounds, since a third guard is refused
            for (int i = 0; i < 3 * boss.monsterObj.bossAttackOrderArr.Length; i++)
            {
                string entry = boss.getCurAttackOrderStr_type();
                boss.attackNow();
                if (RunUntil(() => !boss.IsBusy, 12))
                    continue;
                stuck.Add($"{record.Key} at {entry}, in {boss.sp.State}");
                break;
            }
            foreach (var monster in MyGameGolbal.allMonsterList.ToArray())
                UltimatePool.despawn(monster.Object, false);
        }
        Assert.Equal("", string.Join("; ", stuck));
    }

    [Theory]
    [InlineData("boss1_1")]
    [InlineData("boss2_1")]
    [InlineData("boss4_1")]
    [InlineData("boss7_1")]
    [InlineData("boss8_1")]
    [InlineData("boss9_1")]
    public void A_bosses_first_skill_hits_who_stays_but_never_at_once(string record)
    {
        var boss = Boss(record);
        boss.attackNow();
        Run(0.45f);
        Assert.Equal(0, Target.Hits);
        Assert.True(RunUntil(() => Target.Hits > 0, 5));
    }

    private V_Monster Boss(string record)
    {
        string kind = record[..record.LastIndexOf('_')];
        string template = kind switch
        {
            _ when kind.StartsWith(Little, StringComparison.Ordinal) =>
                $"little_boss/{kind[Little.Length..]}_little_boss",
            "boss_3" => "boss3" + record[kind.Length..],
            "lin_di_boss" => record,
            _ => kind,
        };
        return Release(template, new Vector2(2, 0), thinks: false, record);
    }
}

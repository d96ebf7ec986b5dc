/*
 * Puts one ordinary monster of the player's level on the map when he enters the zone, with health
 * far beyond what its level would give.
 */
namespace EmberWilds;

/// <summary>A monster with very much health, to try weapons on.</summary>
public class Test_Monster : PlayerZone
{
    private const int Health = 99999999;

    public SceneObject? spawnPoint,
        spawnMonster;
    public Collider? startBox;

    protected override void Start() => startBox?.Enabled = true;

    protected override void PlayerEnters()
    {
        startBox?.Enabled = false;
        if (
            UltimatePool.spawn(spawnMonster, asker: Object.Name, isNewCopy: true)?.Get<V_Monster>()
            is not { } monster
        )
            return;
        monster.setMonsterObj(MonsterType.Ordinary, Registry.Player.curLevel);
        // Set only after setMonsterObj, so that this health is the one that stays.
        monster.Stats.curHp = monster.Stats.maxHp = Health;
        monster.Position = (spawnPoint ?? Object).Position;
    }
}

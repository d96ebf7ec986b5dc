/*
 * Lays fires at the player's feet as he moves: one trail from a body tool, which deals damage, and
 * a blue one that comes with a skin. Both check methods are meant to be called again and again,
 * and LayFire decides whether there is room for another fire. Each trail has its own list, so
 * fires of one don't keep the other from being laid.
 */
namespace EmberWilds;

// The trails of fire that the player leaves behind
public partial class V_Player
{
    private const float FireSpacing = 0.8f,
        BlueFireSeconds = 2.5f;

    public SceneObject player_floor_fire_pb;

    public SceneObject player_floor_blue_fire_pb;
    public bool isOpenFloorFireSkill;
    public CollectObj? curFloorFireSkillItem;
    public List<SceneObject> curAllFloorFire = [];

    public List<SceneObject> curAllFloorBlueFire = [];

    public void checkCanAddFloorFire()
    {
        // The skill can be on without an item that has a tool record; then nothing is laid.
        if (!isOpenFloorFireSkill || curFloorFireSkillItem?.BodyToolRecord is not { } tool)
            return;
        if (LayFire(player_floor_fire_pb, curAllFloorFire, seconds: tool.value1_ps) is not { } fire)
            return;
        // Damage is worked out only once a fire was really laid, and is fixed for that fire's
        // life.
        var damage = ToolDamage(curFloorFireSkillItem);
        SkillCasts.Arm(fire.Get<boss_skill_one_ball>(), FighterId.Player, damage);
    }

    public void checkCanAddFloorBlueFire()
    {
        if (Registry.Player.ChosenSkin == HeroSkin.BlueFire)
            LayFire(player_floor_blue_fire_pb, curAllFloorBlueFire, BlueFireSeconds);
    }

    /// <summary>Lays a fire at the player's feet. Returns null if one of this trail still burns near them.</summary>
    private SceneObject? LayFire(SceneObject template, List<SceneObject> trail, float seconds)
    {
        // Burnt-out fires must leave the list first, or their old places would still block new
        // ones.
        trail.RemoveAll(static fire => !fire.ActiveInHierarchy);
        // A fire 0.5 away blocks a new one, while one at exactly 0.8 doesn't.
        foreach (var burning in trail)
            if (Vector2.Distance(burning.Position, Feet.Position) < FireSpacing)
                return null;
        if (SkillCasts.Lay(template, Feet.Position) is not { } fire)
            return null;
        SkillCasts.LetLive(fire, seconds);
        trail.Add(fire);
        return fire;
    }
}

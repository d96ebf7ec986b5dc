namespace EmberWilds;

// The trails of fire that the player leaves behind. A body tool, which is a device that he wears, lays one; a skin of his lays a blue one
public partial class V_Player
{
    private const float FireSpacing = 0.8f,
        BlueFireSeconds = 2.5f;

    /// <summary>The fire that a body tool lets the player leave behind.</summary>
    public SceneObject player_floor_fire_pb;

    public SceneObject player_floor_blue_fire_pb;

    /// <summary>Whether the body tool lays its trail of fire.</summary>
    public bool isOpenFloorFireSkill;

    /// <summary>The body tool that lays the trail of fire.</summary>
    public CollectObj? curFloorFireSkillItem;

    /// <summary>The fires of the body tool that still burn.</summary>
    public List<SceneObject> curAllFloorFire = [];

    public List<SceneObject> curAllFloorBlueFire = [];

    /// <summary>Lays the next fire of the body tool, if the player wears the tool and has walked on.</summary>
    public void checkCanAddFloorFire()
    {
        if (!isOpenFloorFireSkill || curFloorFireSkillItem?.BodyToolRecord is not { } tool)
            return;
        if (LayFire(player_floor_fire_pb, curAllFloorFire, seconds: tool.value1_ps) is not { } fire)
            return;
        var damage = ToolDamage(curFloorFireSkillItem);
        SkillCasts.Arm(fire.Get<boss_skill_one_ball>(), FighterId.Player, damage);
    }

    /// <summary>Lays the next blue fire, if the player wears the skin with blue fire and has walked on.</summary>
    public void checkCanAddFloorBlueFire()
    {
        if (Registry.Player.ChosenSkin == HeroSkin.BlueFire)
            LayFire(player_floor_blue_fire_pb, curAllFloorBlueFire, BlueFireSeconds);
    }

    /// <summary>Lays a new fire at the player's feet. Returns null if a fire of the trail still burns near them.</summary>
    private SceneObject? LayFire(SceneObject template, List<SceneObject> trail, float seconds)
    {
        trail.RemoveAll(static fire => !fire.ActiveInHierarchy);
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

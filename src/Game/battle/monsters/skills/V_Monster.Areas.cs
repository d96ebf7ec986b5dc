namespace EmberWilds;

// The skills that reach out from where it stands: light lines, bursts, the pull and the drain.
// Numbers in names are mostly those of MonsterSkill.
public partial class V_Monster
{
    private const float LightLength = 7,
        LaneWidth = 0.7f,
        LightSpreadDegrees = 34;

    /// <summary>The drain is so many times as large as its box in the template.</summary>
    private const float DrainScale = 3;

    /// <summary>The boxes of the lines of light that it shoots at present.</summary>
    public SceneObject? cur_skill_19_shine;

    /// <summary>What hurts at a <see cref="MonsterSkill.LifeDrain"/>.</summary>
    public SceneObject? skill_201_box;

    /// <summary>What is seen of a <see cref="MonsterSkill.LifeDrain"/>.</summary>
    public SceneObject? skill_201_shine;

    private readonly SceneObject?[] _lightLines = new SceneObject?[3];
    private Vector2[] _lightEnds = [];

    // ---- light lines

    /// <param name="fanKind">1 is a single line at the player, 2 a fan of three, 3 a fan of five.</param>
    public void playSkill_19(int fanKind)
    {
        Act("skill_19");
        Audio_Util.Play("boss_9_spawn_2", Object);
        int number = fanKind is 1 or 2 ? fanKind : 3,
            count = 2 * number - 1;
        cur_skill_19_shine = _lightLines[number - 1] ??= MakeLightLines(number, count);
        _lightEnds = new Vector2[count];
        float seconds = SecondsTo(nameof(enbale_shine_19));
        foreach (var (i, collider) in cur_skill_19_shine.Components.OfType<Collider>().Index())
        {
            var way = SkillPlaces.Way(DegreesToPlayer + (i - count / 2) * LightSpreadDegrees);
            _lightEnds[i] = Position + way * LightLength;
            ShapeLightLine(collider, way);
            Warnings.Lane(World, Position, _lightEnds[i], LaneWidth, seconds);
            World.Effects.Play(
                "light_aim",
                Position,
                target: _lightEnds[i],
                seconds: seconds,
                important: true
            );
        }
    }

    public void enbale_shine_19()
    {
        cur_skill_19_shine?.Active = true;
        Audio_Util.Play("boss_9_run", Object);
        float seconds = SecondsTo(nameof(end_shine_19)) - SecondsTo(nameof(enbale_shine_19));
        foreach (var end in _lightEnds)
            World.Effects.Play("light_line", Position, target: end, seconds: seconds, important: true);
    }

    public void end_shine_19() => cur_skill_19_shine?.Active = false;

    public void end_skill_19() => isAttacking = false;

    // ---- bursts

    /// <summary>Begins <see cref="MonsterSkill.NearBursts"/>.</summary>
    public void playSkill_23() => StartBurst("skill_23", nameof(enable_skill_23_box));

    /// <summary>Begins <see cref="MonsterSkill.FarBursts"/>.</summary>
    public void playSkill_26() => StartBurst("skill_26", nameof(enable_skill_26_box));

    /// <summary>The bursts that were announced close to it open; called by the clip.</summary>
    public void enable_skill_23_box() => OpenBurst("skill_23");

    /// <summary>The bursts that were announced further away open; called by the clip.</summary>
    public void enable_skill_26_box() => OpenBurst("skill_26");

    public void playSkill_23_end() => isAttacking = false;

    public void playSkill_26_end() => isAttacking = false;

    // ---- pull

    /// <summary>Begins <see cref="MonsterSkill.Pull"/>, which drags the player to it.</summary>
    public void playSkill_126()
    {
        const float pullSeconds = 1;
        TurnAndAct(CastState);
        Figure.Speed *= SecondsUntilHit / pullSeconds;
        Bursts.Play(Registry.PullShine, getFootPos());
        _warning = World.Effects.Play(
            "pull_line",
            on: Middle,
            target: TargetMiddle?.Position,
            seconds: pullSeconds,
            important: true
        );
        Audio_Util.Play("skill_126", Object);
        IfAliveAfter(
            pullSeconds,
            () =>
            {
                // He has got away through a door, behind which it is put aside, far from the map
                if (!Registry.IsPlayerDead && !IsHeldOutsideRoom && Registry.HeroObject is { } player)
                    PullIn(player);
            }
        );
    }

    /// <summary>Before its feet, on the side from which he comes: behind its body nobody would find him.</summary>
    private void PullIn(SceneObject player)
    {
        const float beside = 0.42f,
            nearer = 0.12f;
        float side = PlayersFeet.X < Position.X ? -beside : beside;
        player.Position = World.Paths.LastWalkable(getFootPos(), getFootPos() + new Vector2(side, -nearer));
    }

    // ---- life drain

    /// <summary>Begins <see cref="MonsterSkill.LifeDrain"/>.</summary>
    public void playSkill_201()
    {
        const int pulses = 4;
        const float firstPulse = 0.5f,
            drainedShare = 0.015f;
        PlaySoundIfKind(Monster_All_Pb.boss11, "boss11_suck_blood");
        TurnAndAct("skill_201");
        Arm(skill_201_box, CopyDamage());
        skill_201_shine!.Active = true;
        for (int i = 0; i < pulses; i++)
        {
            IfAliveAfter(firstPulse + i, anim_event_skill_201_one);
            IfAliveAfter(firstPulse + i + 1, () => Heal((long)(Stats.maxHp * drainedShare)));
        }
        After(firstPulse + pulses, anim_event_skill_201_end);
    }

    /// <summary>The box grows with the fill of its warning.</summary>
    public void anim_event_skill_201_one()
    {
        const float seed = 0.01f;
        World.Tweens.Kill(skill_201_box!);
        skill_201_box!.LocalScale = new(seed);
        Reopen(skill_201_box);
        World.Tweens.Scale(skill_201_box, new(DrainScale), seconds: 1).Ease(Ease.Linear);
        float radius = skill_201_box.Get<Collider>().Radius * DrainScale;
        Warnings.Circle(World, Position, radius, seconds: 1);
        World.Effects.Play("drain_pulse", Position, scale: radius, important: true);
    }

    public void anim_event_skill_201_end() => skill_201_shine!.Active = skill_201_box!.Active = false;

    public void skill_201_anim_end() => isAttacking = false;

    /// <summary>They count as its weapon, so whoever is hit works the damage out.</summary>
    private SceneObject MakeLightLines(int number, int count)
    {
        var lines = new SceneObject(World, $"world_boss_skill_3_line_{number}", Object)
        {
            Tag = "monster_weapon_tag",
            Active = false,
        };
        lines.Add(new boss_skill_one_ball());
        for (int i = 0; i < count; i++)
            lines.Add(new Collider { Layer = "monster_attack" });
        return lines;
    }

    /// <summary>It meets bodies, and so is narrower than its lane: it must hit those whose feet are on that.</summary>
    private void ShapeLightLine(Collider collider, Vector2 way)
    {
        var start = Position + new Vector2(0, Warnings.HitHeight);
        var end = start + way * LightLength;
        var side = new Vector2(-way.Y, way.X) * (LaneWidth / 2 - Warnings.HalfBody.Y);
        Vector2[] corners = [start - side, end - side, end + side, start + side];
        collider.Shape = ColliderShape.Polygon;
        collider.Points = [.. corners.Select(collider.Object.ToLocal)];
    }

    private void StartBurst(string name, string opening)
    {
        Audio_Util.Play("boss11_skill", Object);
        TurnAndAct(name);
        foreach (var hit in SkillParts!.Child(name)!.Children)
            Warnings.Circle(hit, hit.Position, SecondsTo(opening));
    }

    /// <summary>The burst stays where it was announced, though the boss walks on.</summary>
    private void OpenBurst(string name)
    {
        const float openSeconds = 2;
        var pattern = SkillParts!.Child(name)!;
        var burst = pattern.Clone(Object.Parent, keepWorldPlace: true);
        var damage = CopyDamage();
        foreach (var hit in burst.Children)
            Warnings.FitToMark(Arm(hit, damage));
        burst.Active = true;
        Timeline.Plan(openSeconds, burst.Destroy);
    }
}

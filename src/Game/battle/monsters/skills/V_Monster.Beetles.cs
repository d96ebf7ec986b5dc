/*
 * Lets a boss drop beetles around itself. playSkill_9 prepares the cast and settles how many come;
 * playSkill_9_cast makes them asleep above their landing places, and each lowers itself in
 * AbseilTo and then wakes.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>The thread on which a dropped beetle hangs.</summary>
    public Sprite? spawnJiaChongLineSp;

    /// <summary>Begins <see cref="MonsterSkill.BeetleDrop"/>.</summary>
    public void playSkill_9()
    {
        is_boss_skill_9_cast = true;
        TurnAndAct(CastState);
        // Each cast raises the count by 1; once it is above 4, it is drawn afresh.
        if (skill_9_spawn_monster_count > 4)
            skill_9_spawn_monster_count = World.Chance.Range(3, 6);
        ShowSummoning();
    }

    public void playSkill_9_cast()
    {
        if (!is_boss_skill_9_cast)
            return;
        is_boss_skill_9_cast = false;
        foreach (var place in AroundMe(SkillPlaces.Draw(PlacesOfSummoned, skill_9_spawn_monster_count++)))
        {
            var landing = World.Paths.LastWalkable(Position, place);
            MakeOffspring(
                Kind.jia_chong_for_spawn,
                landing + Sky,
                Stats.Record.level,
                isAwake: false,
                MonsterType.Ordinary
            )
                ?.AbseilTo(landing);
        }
    }

    private void AbseilTo(Vector2 landing)
    {
        // Matches the move below, which waits 0.2 s and takes 1.5 s, so change these numbers
        // together.
        const float landsAfterSeconds = 1.7f;
        isJumping = true;
        var thread = spawnJiaChongLineSp ??= World.Templates.Make("monsters/line", Object)!.Get<Sprite>();
        (thread.Object.Active, thread.Tint) = (true, Colour.White);
        World.Tweens.Move(Object, landing, seconds: 1.5f).Ease(Ease.OutCubic).After(seconds: 0.2f);
        World.Tweens.Fade(thread, toAlpha: 0, seconds: 0.2f).After(landsAfterSeconds);
        After(landsAfterSeconds, () => isJumping = false);
        // The random delay keeps beetles that land together from all waking at the same moment.
        After(landsAfterSeconds + Util.rndFloat(0.1f, 0.3f), Wake);
    }
}

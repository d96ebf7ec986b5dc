/*
 * Breaks the thing and leaves its wreck. deadNow is the common path: cupBoomNow, changeHpNow and
 * the salvage pile's charge lead to it. It records the break, makes the body inert, shows the
 * effects and drops the loot at once, while the second blast and the monsters come through short
 * timers. LieBroken is shared with Start, which uses it alone to restore a thing broken earlier.
 */
namespace EmberWilds;

public partial class V_Destroy
{
    private const float SecondsToBlast = 0.16f,
        ReleaseSeconds = 0.1f,
        ReleaseSpread = 0.33f;

    /// <summary>Breaks the thing without a blow, as a jar does when the player walks into it.</summary>
    public void cupBoomNow()
    {
        // Set here because deadNow doesn't set it, and hurtNow relies on it to ignore later hits.
        isDead = true;
        deadNow();
    }

    /// <param name="atkObj">Not used.</param>
    public void deadNow(SceneObject? atkObj = null)
    {
        // A thing broken without a hit still holds the loot given at Start, so it is filled anew
        // for the present area.
        if (IsUntouched)
            FillWithAreasLoot();
        // Start looks this trace up and lays the thing broken again, without new loot or monsters.
        ChapterTraces.Add(Object);
        LieBroken();
        EventSounds.playDestroyDeadAudio(Kind, Object);
        // A salvage pile gets its blast from the charge's zone instead.
        if (!Kind.IsSalvagePile)
        {
            FlyApart();
            After(SecondsToBlast, () => Burst(Registry.BlastAfterSplinters, boom_point_2));
        }
        destroyObj.genDropObj();
        Util.dropItem(Object, destroyObj.dropSerObj!);
        if (Kind != Destroy_All_Pb.sell_ticket)
            After(ReleaseSeconds, ReleaseMonsters);
        CountForAchievements();
    }

    private void FlyApart()
    {
        // Metal without a boom_point_1 falls through to Burst, which shows nothing for a null
        // point.
        if (Kind.IsOfMetal && boom_point_1 != null)
            World.Effects.Play("break_metal", boom_point_1.Position);
        else
            Burst(Registry.Splinters, boom_point_1);
    }

    /// <summary>
    /// Start must call this after reset, which would switch the colliders on and play "idle" again.
    /// </summary>
    private void LieBroken()
    {
        mySortLiveUtil.StopBeingTarget();
        box.Enabled = false;
        sp.Play("dead");
        if (isDeadCloseBox)
            childBox?.Active = false;
    }

    // A thing gets its health only with the first hit
    private bool IsUntouched => destroyObj.maxHp < 0;

    private static void Burst(SceneObject? blast, SceneObject? point)
    {
        if (point != null)
            Bursts.Play(blast, point.Position);
    }

    private void ReleaseMonsters()
    {
        // The roll is 1 to 100, as the upper bound is exclusive: a rate of 30 succeeds on 1 to 30.
        // Success replaces the count with 1, even if it was 3; failure leaves it alone.
        if (destroyObj.spawnMonsterRate > 0 && destroyObj.spawnMonsterRate >= Util.rndInt(1, 101))
            deadSpwanCount = 1;
        if (Registry.PlayersRoom != null)
            return;
        for (int i = 0; i < deadSpwanCount; i++)
        {
            if (UltimatePool.spawn(Util.getMonsterPb(KindToRelease())) is not { } monster)
                return;
            monster.Get<V_Monster>().setMonsterObj(MonsterType.Spawned, V_Monster.LevelOfArea);
            // The first monster appears at the thing itself, later ones up to 0.33 aside on each
            // axis, so that they don't stack.
            var aside = i == 0 ? default : new Vector2(Spread(), Spread());
            monster.Position = World.Paths.Nearest(Position + aside);
            if (Registry.SubwayTrain is { isStart: true } train)
                monster.SetParent(train.getCurRoom());
        }

        static float Spread() => Util.rndFloat(-ReleaseSpread, ReleaseSpread);
    }

    private Monster_All_Pb KindToRelease()
    {
        // The area's list counts only for rnd_area_monster. A list of three names split at "|"
        // gives an index of 0 to 2; a name missing from the enum makes Parse throw.
        string ofArea = Registry.AreaRecord?.pb_monster_key ?? Noted.Null;
        if (deadSpawnPb != Monster_All_Pb.rnd_area_monster || ofArea == Noted.Null)
            return deadSpawnPb;
        string[] kinds = ofArea.Split('|');
        return Enum.Parse<Monster_All_Pb>(kinds[Util.rndInt(0, kinds.Length)]);
    }

    private void CountForAchievements()
    {
        if (Registry.IsInSurvival)
            return;
        // Neither call does anything yet: no achievement counts these things
        if (Kind.IsVehicle)
            Registry.Player.Achievements.check_Achieve_kill_car_count();
        else if (Kind.IsContainer)
            Registry.Player.Achievements.check_Achieve_kill_box_count();
    }
}

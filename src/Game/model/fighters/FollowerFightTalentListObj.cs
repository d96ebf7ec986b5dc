namespace EmberWilds;

/// <summary>A follower's talents: seven rows with a choice of two.</summary>
public partial class FollowerFightTalentListObj
{
    private const string First = "a",
        Second = "b";
    private const string NoPicks = Noted.None;

    /// <summary>Talents whose kind has a higher number are skills, which the follower uses from time to time.</summary>
    private const int LastPassiveKind = 200;

    public List<TalentObj> allTalentList = [];

    /// <summary>The choice of each row so far: "a" or "b".</summary>
    public List<string> curGetTalentList = [];

    public List<FollowerSkill> curFollowerSkill = [];

    public int freeTalentPoint;

    public int Slot { get; init; } = 1;

    public FollowerFightTalentListObj(string follower, string saved)
    {
        for (int row = 1; row <= Consts.const_follower_talent_row_count; row++)
        {
            allTalentList.Add(new TalentObj($"{follower}_{row}_{First}", col: 1, row, level: 0));
            allTalentList.Add(new TalentObj($"{follower}_{row}_{Second}", col: 1, row, level: 0));
        }
        if (saved is not (NoPicks or ""))
            curGetTalentList.AddRange(saved.Split(',').Take(Consts.const_follower_talent_row_count));
        updateTalentSkill();
    }

    /// <summary>Returns the talent that was chosen in a row, counted from 0. Any choice but "b" counts as "a".</summary>
    public TalentObj PickOf(int row) => allTalentList[2 * row + (curGetTalentList[row] == Second ? 1 : 0)];

    public void updateTalentSkill()
    {
        curFollowerSkill.Clear();
        for (int row = 0; row < curGetTalentList.Count; row++)
        {
            var talent = PickOf(row);
            if (talent.Record.type > LastPassiveKind)
                curFollowerSkill.Add(new FollowerSkill(talent.Record));
            else
                addOneTalentSkillEffect(talent);
        }
    }

    public void addOneTalentSkillEffect(TalentObj talentObj)
    {
        float value = talentObj.Record.value1_float;
        int seconds = (int)talentObj.Record.value2;
        switch (talentObj.Record.type)
        {
            case FollowerSkillKind.MoveSpeedAndHit:
                (upMoveSpeedAndMingZhong, upMoveSpeedAndMingZhongSec) = (value, seconds);
                break;
            case FollowerSkillKind.AttackSpeedAndDodge:
                (upAtkSpeedAndShanBi, upAtkSpeedAndShanBiSec) = (value, seconds);
                break;
            case FollowerSkillKind.PoisonProof:
                IsImmuneToPoison = true;
                break;
            case FollowerSkillKind.FreezeProof:
                IsImmuneToFrost = true;
                break;
            case FollowerSkillKind.BurnProof:
                IsImmuneToBurning = true;
                break;
            case FollowerSkillKind.SlowProof:
                IsImmuneToSlowing = true;
                break;
            case FollowerSkillKind.CriticalRaisesDamage:
                DamageUpSeconds = value;
                break;
            case FollowerSkillKind.CriticalRaisesDefence:
                DefenceUpSeconds = value;
                break;
            case FollowerSkillKind.CriticalRaisesHit:
                HitRateUpSeconds = value;
                break;
            case FollowerSkillKind.StunProof:
                IsImmuneToStun = true;
                break;
        }
    }

    /// <summary>Chooses a talent in the next row: 2 takes the second, any other number the first. The caller recomputes the follower.</summary>
    public void addOneNewTalent(int col)
    {
        if (curGetTalentList.Count >= Consts.const_follower_talent_row_count)
            return;
        curGetTalentList.Add(col == 2 ? Second : First);
        updateTalentSkill();
        SaveUtil.saveCurFollowerFightInfo(Slot);
    }

    /// <summary>Takes back all chosen talents. The caller recomputes the follower.</summary>
    public void resetAllTalent()
    {
        curGetTalentList.Clear();
        updateTalentSkill();
        SaveUtil.saveCurFollowerFightInfo(Slot);
        upMoveSpeedAndMingZhong = upAtkSpeedAndShanBi = upMyExpRate = 0;
        upMoveSpeedAndMingZhongSec = upAtkSpeedAndShanBiSec = 0;
        DamageUpSeconds = DefenceUpSeconds = HitRateUpSeconds = 0;
        IsImmuneToPoison =
            IsImmuneToFrost =
            IsImmuneToBurning =
            IsImmuneToSlowing =
            IsImmuneToStun =
            mianYiMoveSlow =
                false;
    }
}

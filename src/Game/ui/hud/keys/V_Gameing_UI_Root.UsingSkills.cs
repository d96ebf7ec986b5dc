/*
 * Runs the skills, tools and kit of the hero, and his change into the mech, when their keys are
 * pressed. TryKey lets a press pass, keeps it until the key is ready, or has the key refuse; only
 * a press that passes starts the cooldown and the effect. A kept press calls the same click method
 * again, so its conditions are checked anew at that moment.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void skillBtnClick1(SceneObject? btn) => skillBtnClick(HeroSkill.LandMine);

    public void skillBtnClick2(SceneObject? btn) => skillBtnClick(HeroSkill.RageBurst);

    public void skillBtnClick3(SceneObject? btn) => skillBtnClick(HeroSkill.Sprint);

    public void skillBtnClick4(SceneObject? btn) => skillBtnClick(HeroSkill.Shield);

    public void btnBodyToolSkill1Click(SceneObject? btn) => skillBtnClick(HeroSkill.FirstTool);

    public void btnBodyToolSkill2Click(SceneObject? btn) => skillBtnClick(HeroSkill.SecondTool);

    public void btnKitSkillClick(SceneObject? btn) => skillBtnClick(HeroSkill.Kit);

    public void skillBtnClick(int skillId)
    {
        // A number outside the range or an empty slot is ignored in silence, without the key
        // refusing.
        if (skillId is < HeroSkill.LandMine or > HeroSkill.Kit || IsEmptySlot(skillId))
            return;
        bool isRefused = !MayUseSkills || (skillId == HeroSkill.Kit && Registry.Hero.IsMech);
        if (!TryKey(SkillKeys[skillId], isRefused, () => skillBtnClick(skillId)))
            return;
        SkillKeys[skillId].StartCooldown(WaitOf(skillId));
        if (skillId == HeroSkill.Kit)
            Registry.Hero.openSkillByKit(DeviceOf(HeroSkill.Kit)!);
        else if (skillId > HeroSkill.Shield)
            Registry.Hero.openSkillByBodyTool(DeviceOf(skillId)!);
        else
        {
            // UseSkill returns the number under which the deed counts for the season quests; an
            // account without them counts nothing.
            int quest = Registry.Hero.UseSkill(skillId, TalentOf(skillId));
            Registry.Account.SeasonQuests?.CountDeed(quest);
        }
    }

    public void btnChangeJiJiaClick(SceneObject? btn = null)
    {
        // Stops the attack even if the change is refused afterwards.
        stopAttackOp();
        // Missing parts are handled before TryKey, so that such a press is never kept for later
        // and the player reads the reason.
        if (Registry.Player.Mech.curEquipCount < MechParts)
        {
            MechKey.Refuse();
            showAlertTxt(LangUtil.getStr("穿齐机甲所有部位可变身！"));
        }
        else if (
            TryKey(
                MechKey,
                isRefused: Registry.Hero.IsGiant || Registry.Hero.IsMech || !MayUseSkills,
                () => btnChangeJiJiaClick()
            )
        )
        {
            Registry.Hero.EnterMech();
            MechKey.StartCooldown(Consts.jijia_change_cd_sec);
            Audio_Util.Play("ji_jia_go");
        }
    }

    /// <param name="skillId">0 = all four skills of the hero.</param>
    public void clearSkillCd(int skillId)
    {
        // With 0 the loop clears the keys up to Shield, while a tool is cleared only by its own
        // number. The loop ends before the kit.
        for (int skill = HeroSkill.LandMine; skill <= HeroSkill.SecondTool; skill++)
            if (skill == skillId || (skillId == 0 && skill <= HeroSkill.Shield))
                SkillKeys[skill].Clear();
    }

    /// <summary>Returns whether the skill can be used now. If it is nearly ready, it is used as soon as it is; else the key refuses.</summary>
    private static bool TryKey(SkillKey key, bool isRefused, Action use)
    {
        if (!isRefused && key.IsReady)
            return true;
        // The refusal is tested first, since calling UseOnceReady would keep a press that isn't
        // allowed.
        if (isRefused || !key.UseOnceReady(use))
            key.Refuse();
        return false;
    }
}

/*
 * Shows, introduces and cools down the skill buttons of the hero, the devices and the mech.
 * SkillKeys is indexed by skill number, with the mech at 0, the hero's own skills from LandMine to
 * Shield next, and the devices up to Kit last. WireSkills connects clicks and explanations,
 * initSkillBtn loads the talent records and starts the waits, and checkSkillCd then advances them.
 * ShowSkillsOfLevel brings in buttons that a new level unlocks.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int MechParts = Gen_Drop_Pool.MechParts;

    private const int LevelOfRageBurst = 3,
        LevelOfSprint = 4,
        LevelOfAllSkills = 8;

    private const float SkillHintSeconds = 3,
        LevelNewsSeconds = 4;

    public SceneObject btnSkill1,
        btnSkill2,
        btnSkill3;

    /// <summary>The button of the hero's first skill, which lays mines.</summary>
    public ref SceneObject MineKey => ref btnSkill1;

    /// <summary>The button of the shield, the hero's fourth skill.</summary>
    public SceneObject btnSkill4;

    /// <summary>The button that lets the player enter the mech.</summary>
    public SceneObject btnChangeJiJia;

    /// <summary>The hand that points to the button of the rage burst, the second skill, when the button first appears.</summary>
    public SceneObject guide_for_skill_1;

    /// <summary>
    /// Holds the records from LandMine to Shield in order. initSkillBtn fills it, and TalentOf
    /// throws while it is empty.
    /// </summary>
    public List<GDETalentRootData> skill_base_list = [];

    /// <summary>The buttons by the skill's number; the mech's is the first.</summary>
    private SkillKey[] SkillKeys =>
        field ??= Array.ConvertAll(
            [
                btnChangeJiJia,
                MineKey,
                btnSkill2,
                btnSkill3,
                btnSkill4,
                FirstToolKey,
                btnBodyToolSkill2,
                btnKitSkill,
            ],
            key => key.Get<SkillKey>()
        );

    /// <summary>
    /// SkillKeys is built on first use and then kept, so the button fields must be assigned before
    /// that and not replaced later.
    /// </summary>
    private SkillKey MechKey => SkillKeys[0];
    private bool MayUseSkills => !IsUnableToAct && !Registry.IsDriving && !IsAsideForWindow;

    /// <summary>Each skill has to cool down once before its first use.</summary>
    public void initSkillBtn()
    {
        int level = Registry.Player.curLevel;
        // Sets the button without an introduction, so ShowSkillsOfLevel later finds it visible and
        // doesn't announce a skill the player already had.
        btnSkill2.Active = level >= LevelOfRageBurst;
        btnSkill3.Active = level >= LevelOfSprint;
        ShowKeysOfFoundSkills();
        ShowMechKey();
        // The loop below reads its waits from this list through TalentOf, so the list has to come
        // first. The number of the last skill can serve as the count because numbering starts at
        // 1.
        skill_base_list =
        [
            .. Enumerable
                .Range(HeroSkill.LandMine, count: HeroSkill.Shield)
                .Select(skill => GdeRootUtil.Needed<GDETalentRootData>($"skill_{skill}")),
        ];
        for (int skill = HeroSkill.LandMine; skill <= HeroSkill.Kit; skill++)
            SkillKeys[skill]
                .StartCooldown(skill <= HeroSkill.Shield ? TalentOf(skill).value1_float : WaitOf(skill));
        MechKey.StartCooldown(Consts.jijia_change_cd_sec);
    }

    /// <summary>Shows the buttons of the mine and the shield if the player has found them.</summary>
    public void ShowKeysOfFoundSkills()
    {
        // From level 8 both buttons show regardless of the talks; below that, each depends on its
        // own talk having happened.
        bool hasAll = Registry.Player.curLevel >= LevelOfAllSkills;
        MineKey.Active = hasAll || !Util.HasNeverHappened(M_Can_Talk.TalkOfMines);
        btnSkill4.Active = hasAll || !Util.HasNeverHappened(M_Can_Talk.TalkOfShield);
    }

    public void ShowMechKey()
    {
        int parts = Registry.Player.Mech.curEquipCount;
        // One part is enough to show the button, but until the set is complete it carries the
        // count of parts. A full set clears the text.
        btnChangeJiJia.Active = parts > 0;
        MechKey.Lack = parts < MechParts ? $"{parts}/{MechParts}" : "";
    }

    public void IntroduceSkill(int skill, float scale, float seconds) =>
        SkillKeys[skill].Introduce(scale, seconds);

    private void WireSkills()
    {
        // so that the hand always stands at the second skill's button, which can move
        guide_for_skill_1.SetParent(btnSkill2, keepWorldPlace: false);
        MineKey.OnClick(skillBtnClick1);
        btnSkill2.OnClick(skillBtnClick2);
        btnSkill3.OnClick(skillBtnClick3);
        btnSkill4.OnClick(skillBtnClick4);
        FirstToolKey.OnClick(btnBodyToolSkill1Click);
        btnBodyToolSkill2.OnClick(btnBodyToolSkill2Click);
        btnKitSkill.OnClick(btnKitSkillClick);
        for (int skill = HeroSkill.LandMine; skill <= HeroSkill.Kit; skill++)
        {
            // The name is also the key by which UI_KEY looks up the text to show. Its OnClick has
            // no case for these names, so the skill itself is used through the handlers wired
            // above.
            var tells = new UI_KEY
            {
                CUR_KEY = $"skill_{skill}",
                isShowSkillInfo = true,
                infoTxt = SkillKeys[skill].info,
            };
            SkillKeys[skill].Object.Add(tells);
        }
        btnChangeJiJia.OnClick(btnChangeJiJiaClick);
        ReloadKey.OnClick(btnReloadForMobile);
        ReloadKey.IsQuiet = true;
    }

    private void checkSkillCd()
    {
        MechKey.IsBarred = Registry.Hero.IsGiant;
        SkillKeys[HeroSkill.Kit].IsBarred = Registry.Hero.IsMech;
        // Starts at 0 to include the mech. An empty device slot isn't ticked, so its wait stands
        // still until a device is fitted.
        for (int skill = 0; skill < SkillKeys.Length; skill++)
            if (!IsEmptySlot(skill))
                SkillKeys[skill].Tick(Clock.RealDelta);
    }

    private void ShowSkillsOfLevel()
    {
        // A hidden button stands for a skill not yet introduced. Once the button is visible, later
        // calls skip the hint.
        if (Registry.Player.curLevel >= LevelOfRageBurst && !btnSkill2.Active)
        {
            btnSkill2.Active = guide_for_skill_1.Active = true;
            After(SkillHintSeconds, () => guide_for_skill_1.Active = false);
        }
        if (Registry.Player.curLevel >= LevelOfSprint && !btnSkill3.Active)
            IntroduceSkill(HeroSkill.Sprint, scale: 2, seconds: 0.6f);
        if (Registry.Player.curLevel < LevelOfAllSkills)
            return;
        // The array fixes the result before the loop introduces the skills. A lazy query would
        // test visibility again for the names below and could miss them.
        int[] unmet =
        [
            .. new[] { HeroSkill.LandMine, HeroSkill.Shield }.Where(skill => !SkillKeys[skill].Object.Active),
        ];
        if (unmet.Length == 0)
            return;
        foreach (int skill in unmet)
            IntroduceSkill(skill, scale: 2, seconds: 0.6f);
        // The names are gathered now, but the message waits 4 seconds, which leaves time for the
        // introductions.
        string names = string.Join('、', unmet.Select(skill => TalentOf(skill).name));
        After(LevelNewsSeconds, () => Announce.Toast($"获得新技能：{names}", seconds: 8));
    }

    /// <summary>
    /// Valid only from LandMine to Shield: the shield, number 4, is at index 3. A device's number
    /// would run past the end.
    /// </summary>
    private GDETalentRootData TalentOf(int skill) => skill_base_list[skill - HeroSkill.LandMine];

    /// <summary>
    /// The mech and the hero's own skills never count as empty; only the device slots can be.
    /// </summary>
    private static bool IsEmptySlot(int skill) => skill > HeroSkill.Shield && DeviceOf(skill) == null;
}

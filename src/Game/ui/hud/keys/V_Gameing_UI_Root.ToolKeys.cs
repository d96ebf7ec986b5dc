/*
 * Shows the keys of the two body tools and of the kit, and finds the device and the cooldown
 * behind a skill number. The update methods hide a key whose slot is empty and otherwise give it
 * the picture for the device's subtype. They share DeviceOf with the code that uses the skills.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject btnBodyToolSkill1;

    public ref SceneObject FirstToolKey => ref btnBodyToolSkill1;

    public SceneObject btnBodyToolSkill2;

    public SceneObject btnKitSkill;

    public void updateBodyToolSkillShow()
    {
        foreach (int skill in (ReadOnlySpan<int>)[HeroSkill.FirstTool, HeroSkill.SecondTool])
        {
            SkillKeys[skill].Object.Active = DeviceOf(skill) != null;
            if (DeviceOf(skill) is { } tool)
                SkillKeys[skill].icon.Art = PictureOfTool(tool.Record.subType);
        }
    }

    public void updateKitSkillShow()
    {
        btnKitSkill.Active = DeviceOf(HeroSkill.Kit) != null;
        if (DeviceOf(HeroSkill.Kit) is { } kit)
            SkillKeys[HeroSkill.Kit].icon.Art = PictureOfKit(kit.Record.subType);
    }

    /// <summary>
    /// Takes only a tool or the kit: FirstTool gives index 0 in Fitted, and a lower number would
    /// give a negative one.
    /// </summary>
    private static CollectObj? DeviceOf(int skill) =>
        skill == HeroSkill.Kit
            ? Registry.Player.Kits.WithSkill
            : Registry.Player.BodyTools.Fitted[skill - HeroSkill.FirstTool];

    /// <summary>
    /// An empty slot or a missing record gives 0, so no cooldown.
    /// </summary>
    private float WaitOf(int skill) =>
        skill switch
        {
            HeroSkill.FirstTool or HeroSkill.SecondTool => DeviceOf(skill)?.BodyToolRecord?.cd ?? 0,
            HeroSkill.Kit => DeviceOf(skill)?.KitRecord?.cd ?? 0,
            _ => SkillStrength.WaitOf(skill, TalentOf(skill).value1_float, Registry.Player.Talents),
        };

    [PictureName]
    private static string PictureOfTool([CheckedWith("1..4")] int kind) =>
        $"Res_Texture/bodyToolSkill/bodyToolSkill_{kind}";

    [PictureName]
    private static string PictureOfKit([CheckedWith("1..3")] int kind) =>
        $"Res_Texture/kitSkill/kitSkill_{kind}";
}

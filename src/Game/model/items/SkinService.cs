namespace EmberWilds;

/// <summary>Skins of the shelter's places and what they bring.</summary>
public partial class SkinService
{
    public bool getCurSkinHasTypeByGroup(int group, int effect_type) => NotBuilt.Yet<bool>();
    public float getCurSkinEffectValueByGroup(int group, int effect_type) => NotBuilt.Yet<float>();
    public int getCurSysSkinTypeByGroup(int group) => NotBuilt.Yet<int>();
}

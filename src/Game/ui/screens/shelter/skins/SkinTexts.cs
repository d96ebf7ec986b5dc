/*
 * Turns the state of a skin into the words and colours of its row and card. UI_SkinItem.updateInfo
 * takes the name, rule and tip from here, and showSkinInfo the name, effects and condition.
 * OwnedStage is looked at before IsUnlocked, because the lock no longer matters for a skin that is
 * owned.
 */
namespace EmberWilds;

/// <summary>The texts about a skin in its row and on its card.</summary>
public static class SkinTexts
{
    public static readonly Colour Green = new(37 / 255f, 178 / 255f, 55 / 255f),
        Red = new(1, 92 / 255f, 92 / 255f),
        Blue = new(118 / 255f, 249 / 255f, 1);

    public static void Name(Label label, SkinItemObj skin)
    {
        string name = LangUtil.getStr(skin.Record.name);
        if (skin.OwnedStage == SkinRules.Ultimate)
            ItemSlot.Write(label, name + LangUtil.getStr("终极版"), Rarity.Red);
        else
            ItemSlot.Write(label, name, skin.Record.rarity);
    }

    /// <summary>
    /// Formats the value by its type first, then puts it into the translated description. The
    /// colour tag at the front is ended by [-].
    /// </summary>
    public static string Effect(GDESkinRootData record)
    {
        string value = Registry.Hud.ValueText(record.effect_value_type, record.effect_value_float);
        return $"[78F9FF]{LangUtil.getStr(record.effect_desc, value)}[-]";
    }

    /// <summary>
    /// An owned skin gets a second text only while its ultimate form is still to be had. An
    /// unlocked skin not yet owned gives two empty strings, so the caller can assign both without a
    /// test.
    /// </summary>
    public static (string Title, string Text) Rule(SkinItemObj skin) =>
        skin.OwnedStage > 0
            ? (
                LangUtil.getStr("已拥有"),
                SkinRules.StageTowardsUltimate(skin) == SkinRules.Owned
                    ? LangUtil.getStr("该外观可升级至终极版")
                    : ""
            )
        : skin.IsUnlocked ? ("", "")
        : (LangUtil.getStr("解锁条件"), Condition(skin.Record));

    /// <summary>
    /// Ownership is tested first because canBeMade can also be true for an upgrade. A locked skin
    /// can be makeable too, since tickets pay for it in spite of the lock.
    /// </summary>
    public static (string Text, Colour Colour) Tip(SkinItemObj skin, bool canBeMade) =>
        skin.OwnedStage > 0 ? (skin.IsWorn ? LangUtil.getStr("使用中") : "", Green)
        : skin.IsUnlocked ? (LangUtil.getStr(canBeMade ? "已解锁，可以制作" : "已解锁，材料不足"), Blue)
        : canBeMade ? (LangUtil.getStr("未解锁，可用外观券制作"), Blue)
        : (LangUtil.getStr("未解锁，无法制作"), Red);

    public static string Condition(GDESkinRootData record) =>
        record.open_rule switch
        {
            SkinItemObj.OpensByPlayerLevel => LangUtil.getStr(
                "主角等级达到{0}级时解锁",
                $"{record.open_rule_val}"
            ),
            SkinItemObj.OpensByShelterLevel => LangUtil.getStr(
                "避难所等级达到{0}级时解锁",
                $"{record.open_rule_val}"
            ),
            _ => "",
        };
}

using System.Globalization;

namespace EmberWilds;

/// <summary>How a gun handles: its pace, clip and reload.</summary>
public sealed class ItemCardGun : Component
{
    public Label pace;

    public Label clip,
        reload;

    public void Show(GDEEquipRootData gun, GDEEquipRootData? worn)
    {
        worn ??= gun;
        Write(pace, "{0}/秒", Gun.ShotsASecond(gun.waitSpeed), Gun.ShotsASecond(worn.waitSpeed));
        Write(clip, "{0}发", gun.danjia, worn.danjia);
        Write(reload, "{0}秒", gun.reloadSpeed, worn.reloadSpeed, isLessBetter: true);
    }

    private static void Write(
        Label label,
        string text,
        float value,
        float wornValue,
        bool isLessBetter = false
    )
    {
        // The values are rounded as they are shown, so that no colour marks a difference too small to see
        (value, wornValue) = (MathF.Round(value, 1), MathF.Round(wornValue, 1));
        label.Text = LangUtil.getStr(text, value.ToString("0.#", CultureInfo.InvariantCulture));
        label.Tint = (isLessBetter ? wornValue - value : value - wornValue) switch
        {
            > 0 => ItemCard.Better,
            < 0 => ItemCard.Worse,
            _ => Colour.White,
        };
    }
}

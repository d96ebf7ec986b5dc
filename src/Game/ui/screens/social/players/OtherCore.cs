using System.Globalization;

namespace EmberWilds;

/// <summary>The slot of a core that another player has fitted.</summary>
public sealed class OtherCore : Component
{
    private const int PartsOfKey = 3;

    public Image frame,
        icon;
    public UI_Loop_Anim shine;

    [Count(5)]
    public SceneObject[] stars;

    /// <param name="told">The item key of the core and the number of its stars, with "_" between them; "" for no core.</param>
    public void Show(string told)
    {
        string[] parts = told.Split('_');
        string key = string.Join('_', parts.Take(PartsOfKey));
        var core = ClacUtil.FindItemBaseData(key);
        Object.Active = core is { type: ItemKind.Core, rarity: >= Rarity.White and <= Rarity.Pink };
        if (!Object.Active)
            return;
        frame.Art = ItemPictures.EquipFrame(core!.rarity);
        icon.Art = ItemPictures.Icon(core.imgId);
        ItemSlot.Shine(shine, core.rarity);
        _ = int.TryParse(parts.ElementAtOrDefault(PartsOfKey), CultureInfo.InvariantCulture, out int breaks);
        ItemSlot.ShowFirst(stars, breaks);
    }
}

/*
 * Lights a thing on the floor: orange and red equipment gets a pooled shine as its child,
 * everything else the glow effect, coloured by rarity.
 */
namespace EmberWilds;

public partial class V_Collect
{
    private const string EpicShine = "epic_item_shine";

    public Effect glow;

    private void Glow(GDEItemRootData item)
    {
        // A thing that is used again may still carry its last shine.
        Object.Child(EpicShine)?.DestroyNow();
        glow.Enabled = false;
        if (EpicShineOf(item) is { } epicShine)
        {
            var shine = UltimatePool.spawn(epicShine, Object)!;
            // Glow and Leave find the shine by this name to remove it.
            shine.Name = EpicShine;
            shine.LocalPosition = default;
            return;
        }
        glow.Ramp = RarityLight.RampOf(item.rarity);
        glow.Name = RarityLight.GlowOf(item.rarity);
        glow.Enabled = true;
    }

    private static SceneObject? EpicShineOf(GDEItemRootData item) =>
        (item.type, item.rarity) switch
        {
            (ItemKind.Equipment, Rarity.Orange) => Registry.dropItemOragneShine,
            (ItemKind.Equipment, Rarity.Red) => Registry.dropItemRedShine,
            _ => null,
        };
}

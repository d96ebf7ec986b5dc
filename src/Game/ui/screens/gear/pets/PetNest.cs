namespace EmberWilds;

/// <summary>One of the three nests in the window that merges pets, with the pet that was chosen for it.</summary>
public sealed class PetNest : Component
{
    public Puppet figure;
    public Image frame,
        icon;
    public UI_Loop_Anim shine;
    public Label title;
    public SceneObject plusMark,
        removeKey,
        glow;

    public void Show(CollectObj? pet)
    {
        plusMark.Active = pet == null;
        removeKey.Active = glow.Active = pet != null;
        figure.Kind = pet == null ? "" : Doll.PetFigure(pet.Record);
        ItemSlot.Shine(shine, pet?.Record.rarity ?? Rarity.White);
        if (pet == null)
        {
            ItemSlot.Empty(frame, icon, title);
            return;
        }
        ItemSlot.Show(frame, icon, pet);
        ItemSlot.Name(title, pet);
    }
}

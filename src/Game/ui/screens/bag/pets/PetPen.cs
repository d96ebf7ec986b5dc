namespace EmberWilds;

/// <summary>One of the four pet slots in a yard: the pet itself, and below it its frame, stars and name.</summary>
public sealed class PetPen : Component
{
    private static readonly Colour Locked = new(0.2157f, 1, 0.7412f);

    public Puppet figure;
    public WornSlot slot;
    public Label title;
    public UI_Loop_Anim pinkShine;
    public SceneObject chosen;

    [Count(5)]
    public SceneObject[] stars;

    public void Show(CollectObj pet, PetListObj pets, bool hasFood)
    {
        int level = pets.getPetLvByItem(pet);
        Show(pet, level, pets.getPetBreakByItem(pet));
        slot.alert.Active = hasFood && level < PetRules.LastLevel;
    }

    public void Show(CollectObj pet, int level, PetBreakObj? breaks)
    {
        figure.Kind = Doll.PetFigure(pet.Record);
        slot.Show(pet, breaks?.getPetBreakRarity() ?? Rarity.White, ItemSlot.Level(level));
        slot.alert.Active = false;
        ItemSlot.Name(title, pet, breaks?.curLevel ?? 0);
        ItemSlot.Shine(pinkShine, pet);
        ItemSlot.ShowFirst(stars, pet.PetStars);
    }

    /// <param name="lockText">What opens the slot; null when it is open.</param>
    public void Empty(string? lockText, bool hasSpare)
    {
        figure.Kind = "";
        slot.Empty(isLocked: lockText != null);
        slot.alert.Active = lockText == null && hasSpare;
        (title.Text, title.Tint) = (lockText ?? "", Locked);
        pinkShine.Object.Active = false;
        ItemSlot.ShowFirst(stars, count: 0);
    }
}

namespace EmberWilds;

public partial class V_Player
{
    /// <summary>Pets stand a little in front of the player and followers a little behind.</summary>
    private static readonly Vector2[] PlacesOfPets =
    [
        new(-0.4f, -0.1f),
        new(0.4f, -0.1f),
        new(-0.8f, -0.2f),
        new(0.8f, -0.2f),
    ];

    /// <param name="isInRoom">Not used.</param>
    public void resetPetPos(bool isInRoom = false) => PlacePet(slot: 1);

    public void resetPetPos2(bool isInRoom = false) => PlacePet(slot: 2);

    public void resetPetPos3(bool isInRoom = false) => PlacePet(slot: 3);

    public void resetPetPos4(bool isInRoom = false) => PlacePet(slot: 4);

    public void PlacePet(int slot)
    {
        if (!AllowsCompany || PetSlots.Pet(slot) is not { } pet)
            return;
        pet.disablePetAi();
        pet.Position = Beside(PlacesOfPets[slot - 1]);
        pet.enablePetAi();
    }
}

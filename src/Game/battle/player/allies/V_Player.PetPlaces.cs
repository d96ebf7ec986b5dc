namespace EmberWilds;

// Where the player's pets walk
public partial class V_Player
{
    /// <summary>
    /// The places of the pets beside the player.
    /// Pets stand a little in front of him and followers a little behind, so that nobody hides another.
    /// </summary>
    private static readonly Vector2[] PlacesOfPets =
    [
        new(-0.4f, -0.1f),
        new(0.4f, -0.1f),
        new(-0.8f, -0.2f),
        new(0.8f, -0.2f),
    ];

    /// <param name="isInRoom">Not used.</param>
    public void resetPetPos(bool isInRoom = false) => PlacePet(slot: 1);

    /// <param name="isInRoom">Not used.</param>
    public void resetPetPos2(bool isInRoom = false) => PlacePet(slot: 2);

    /// <param name="isInRoom">Not used.</param>
    public void resetPetPos3(bool isInRoom = false) => PlacePet(slot: 3);

    /// <param name="isInRoom">Not used.</param>
    public void resetPetPos4(bool isInRoom = false) => PlacePet(slot: 4);

    /// <summary>Puts the pet of this slot at the player's side.</summary>
    public void PlacePet(int slot)
    {
        if (!AllowsCompany || PetSlots.Pet(slot) is not { } pet)
            return;
        pet.disablePetAi();
        pet.Position = Beside(PlacesOfPets[slot - 1]);
        pet.enablePetAi();
    }
}

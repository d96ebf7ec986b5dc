namespace EmberWilds;

/// <summary>The kinds of pets, and the three forms into which a pet can be changed.</summary>
public enum Pet_All_Pb
{
    pet_dog_1,
    pet_cat_1,
    pet_dog_2,
    pet_4,
    pet_5,
    pet_6,
    pet_7,
    pet_8,
    pet_9,
    pet_10,
    pet_11,
    pet_12,
    pet_13,
    pet_14,
    pet_15,
    pet_16,
    pet_17,
    pet_18,
    pet_19,
    pet_20,
    pet_21,
    pet_tavro,
    pet_daskir,
    pet_snow,
}

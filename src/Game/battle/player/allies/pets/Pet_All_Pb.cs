namespace EmberWilds;

/// <summary>The kinds of pets, and the three forms into which a pet can be changed.</summary>
public enum Pet_All_Pb
{
    pet_dog_1,
    pet_cat_1,
    pet_dog_2,

    /// <summary>A corgi.</summary>
    pet_4,

    /// <summary>A small dinosaur.</summary>
    pet_5,

    /// <summary>A cheetah.</summary>
    pet_6,

    /// <summary>A panda.</summary>
    pet_7,

    /// <summary>A tortoise.</summary>
    pet_8,

    /// <summary>An owl.</summary>
    pet_9,

    /// <summary>A woodpecker.</summary>
    pet_10,

    /// <summary>A raccoon.</summary>
    pet_11,

    /// <summary>A mechanical dragon.</summary>
    pet_12,

    /// <summary>A red fox.</summary>
    pet_13,

    /// <summary>A sheepdog.</summary>
    pet_14,

    /// <summary>A white fox.</summary>
    pet_15,

    /// <summary>An elf.</summary>
    pet_16,

    /// <summary>A fire dragon.</summary>
    pet_17,

    /// <summary>A hedgehog.</summary>
    pet_18,

    /// <summary>A drone with a lunch box.</summary>
    pet_19,

    /// <summary>A drone with a can of soda.</summary>
    pet_20,

    /// <summary>A pangolin.</summary>
    pet_21,

    pet_tavro,
    pet_daskir,
    pet_snow,
}

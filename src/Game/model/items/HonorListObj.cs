namespace EmberWilds;

/// <summary>The collection book: which pets, stones and cores the player has had, in which rarity, and what of it is lit.</summary>
public partial class HonorListObj
{
    public const int Pets = 1,
        Stones = 2,
        Cores = 3;

    private readonly HonorBook _pets = new(ItemKind.Pet, SaveUtil.saveHonorPetAbout);
    private readonly HonorBook _stones = new(ItemKind.Stone, SaveUtil.saveHonorStoneAbout);
    private readonly HonorBook _cores = new(ItemKind.Core, SaveUtil.saveHonorCoreAbout);

    /// <summary>By the record of a row, six states, such as <see cref="HonorBook.Lit"/>.</summary>
    public Dictionary<GDEItemRootData, List<int>> petHonorList => _pets.Rows;

    /// <summary>By the record of a row, the state of each of its six entries, such as <see cref="HonorBook.Lit"/>: one for each rarity from blue to pink. Stones and cores have rows of stars, too.</summary>
    public Dictionary<GDEItemRootData, List<int>> PetRows => petHonorList;

    /// <inheritdoc cref="petHonorList"/>
    public Dictionary<GDEItemRootData, List<int>> stoneHonorList => _stones.Rows;

    /// <inheritdoc cref="PetRows"/>
    public Dictionary<GDEItemRootData, List<int>> StoneRows => stoneHonorList;

    /// <inheritdoc cref="petHonorList"/>
    public Dictionary<GDEItemRootData, List<int>> coreHonorList => _cores.Rows;

    /// <inheritdoc cref="PetRows"/>
    public Dictionary<GDEItemRootData, List<int>> CoreRows => coreHonorList;

    /// <summary>Entries that wait to be lit.</summary>
    public int hasGetNoFirePetCount => _pets.Unlit;

    /// <inheritdoc cref="hasGetNoFirePetCount"/>
    public int PetsToLight => hasGetNoFirePetCount;

    /// <inheritdoc cref="hasGetNoFirePetCount"/>
    public int hasGetNoFireStoneCount => _stones.Unlit;

    /// <inheritdoc cref="hasGetNoFirePetCount"/>
    public int StonesToLight => hasGetNoFireStoneCount;

    /// <inheritdoc cref="hasGetNoFirePetCount"/>
    public int hasGetNoFireCoreCount => _cores.Unlit;

    /// <inheritdoc cref="hasGetNoFirePetCount"/>
    public int CoresToLight => hasGetNoFireCoreCount;

    /// <summary>For what is lit.</summary>
    public int allPoint;

    public HonorListObj()
    {
        Load(Pets, SaveUtil.loadHonorPetAbout());
        Load(Stones, SaveUtil.loadHonorStoneAbout());
        Load(Cores, SaveUtil.loadHonorCoreAbout());
    }

    private HonorBook Book(int book) =>
        book switch
        {
            Pets => _pets,
            Stones => _stones,
            _ => _cores,
        };

    private void Load(int book, string saved)
    {
        foreach (string row in saved.Split('|'))
        {
            var fields = new SavedRecord("collection book", row, separator: ',');
            string key = fields.Text(0);
            bool isStar = HonorBook.IsStarKey(key);
            if (
                GdeRootUtil.getRootData<GDEItemRootData>(isStar ? key : GradedKey.Of(key, Rarity.White))
                is not { } record
            )
            {
                Log.Warn($"the collection book has no row \"{key}\"");
                continue;
            }
            var states = new List<int>(HonorBook.Entries);
            for (int entry = 1; entry <= HonorBook.Entries; entry++)
                addToList(states, entry, fields.Amount(entry), book, isStar);
            Book(book).Rows[record] = states;
        }
    }

    /// <summary>Appends one entry of a row and counts it.</summary>
    /// <param name="number">The entry's number, from 1.</param>
    /// <param name="book"><see cref="Pets"/>, <see cref="Stones"/> or <see cref="Cores"/>.</param>
    public void addToList(List<int> row, int number, int state, int book, bool isStar)
    {
        row.Add(state);
        if (state == HonorBook.Lit)
            allPoint += HonorBook.Points(number, isStar);
        if (state == HonorBook.Got && HonorBook.CanBeLit(number, isStar))
            Book(book).Unlit++;
    }

    // What the player gets

    /// <summary>A pet was won: it can be lit in the collection book.</summary>
    public void checkFirePet(CollectObj newItem) => _pets.NoteGained(newItem);

    /// <inheritdoc cref="checkFirePet"/>
    public void NotePet(CollectObj newItem) => checkFirePet(newItem);

    /// <summary>An accessory was won: the collection book can light it.</summary>
    public void checkFireStone(CollectObj newItem) => _stones.NoteGained(newItem);

    /// <inheritdoc cref="checkFireStone"/>
    public void NoteStone(CollectObj newItem) => checkFireStone(newItem);

    /// <summary>A core was won: it can be lit in the collection book.</summary>
    public void checkFireCore(CollectObj newItem)
    {
        if (Registry.Player.curLevel >= Consts.CoresOpenAt)
            _cores.NoteGained(newItem);
    }

    /// <inheritdoc cref="checkFireCore"/>
    public void NoteCore(CollectObj newItem) => checkFireCore(newItem);

    /// <summary><paramref name="starRowKey"/>: of the star row; <paramref name="star"/>: the break level reached.</summary>
    public void NoteStarOfStone(string starRowKey, int star, bool marksMenu = true) =>
        checkFireStoneStar(starRowKey, star, marksMenu);

    public void checkFireStoneStar(string starRowKey, int star, bool marksMenu = true) =>
        _stones.NoteGainedStar(starRowKey, star, marksMenu);

    /// <summary><paramref name="starRowKey"/>: of the star row; <paramref name="star"/>: the break level reached.</summary>
    public void NoteStarOfCore(string starRowKey, int star, bool marksMenu = true) =>
        checkFireCoreStar(starRowKey, star, marksMenu);

    public void checkFireCoreStar(string starRowKey, int star, bool marksMenu = true) =>
        _cores.NoteGainedStar(starRowKey, star, marksMenu);

    // What the player lights in the book's window

    /// <summary>Lights a pet in the collection book.</summary>
    public void fireOnePet(UI_HonorItem cell) =>
        allPoint += _pets.Light(cell.ItemRecord.pb_key, cell.rarity, cell.star);

    /// <summary>Lights an accessory in the collection book.</summary>
    public void fireOneStone(UI_HonorItem cell) =>
        allPoint += _stones.Light(cell.ItemRecord.pb_key, cell.rarity, cell.star);

    /// <summary>Lights a core in the collection book.</summary>
    public void fireOneCore(UI_HonorItem cell) =>
        allPoint += _cores.Light(cell.ItemRecord.pb_key, cell.rarity, cell.star);

    /// <summary>Whether the whole row is lit; its last entry doesn't belong to the set.</summary>
    public bool checkFireSet(UI_HonorItem cell)
    {
        HonorBook[] books = [_pets, _stones, _cores];
        return Array.Find(books, b => b.Kind == cell.ItemRecord.type)?.IsSetLit(cell.ItemRecord.pb_key)
            ?? false;
    }
}

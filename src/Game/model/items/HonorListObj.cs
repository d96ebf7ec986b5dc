/*
 * Keeps the player's collection progress in three HonorBook chapters and adds up the points of lit
 * entries in allPoint. The constructor parses the saved text of each chapter, which fills the rows
 * and rebuilds both the points and the counts of entries that wait to be lit. After that, the
 * check methods turn a Missing entry into Got, and the fire methods turn Got into Lit and add its
 * points. HonorBook does these steps and saves through the action that its chapter was given.
 */
namespace EmberWilds;

/// <summary>The collection book of pets, accessories and cores.</summary>
public partial class HonorListObj
{
    public const int Pets = 1,
        Stones = 2,
        Cores = 3;

    /// <summary>
    /// The item kind lets checkFireSet find the chapter by a record's type; Book uses the constants
    /// above instead.
    /// </summary>
    private readonly HonorBook _pets = new(ItemKind.Pet, SaveUtil.saveHonorPetAbout);
    private readonly HonorBook _stones = new(ItemKind.Stone, SaveUtil.saveHonorStoneAbout);
    private readonly HonorBook _cores = new(ItemKind.Core, SaveUtil.saveHonorCoreAbout);

    /// <summary>
    /// The states of the six entries of each row: <see cref="HonorBook.Missing"/>, <see cref="HonorBook.Got"/> or <see
    /// cref="HonorBook.Lit"/>.
    /// </summary>
    public Dictionary<GDEItemRootData, List<int>> petHonorList => _pets.Rows;

    /// <inheritdoc cref="petHonorList"/>
    public Dictionary<GDEItemRootData, List<int>> PetRows => petHonorList;

    /// <inheritdoc cref="petHonorList"/>
    public Dictionary<GDEItemRootData, List<int>> stoneHonorList => _stones.Rows;

    /// <inheritdoc cref="PetRows"/>
    public Dictionary<GDEItemRootData, List<int>> StoneRows => stoneHonorList;

    /// <inheritdoc cref="petHonorList"/>
    public Dictionary<GDEItemRootData, List<int>> coreHonorList => _cores.Rows;

    /// <inheritdoc cref="PetRows"/>
    public Dictionary<GDEItemRootData, List<int>> CoreRows => coreHonorList;

    public int hasGetNoFirePetCount => _pets.Unlit;

    public int PetsToLight => hasGetNoFirePetCount;

    public int hasGetNoFireStoneCount => _stones.Unlit;

    public int StonesToLight => hasGetNoFireStoneCount;

    public int hasGetNoFireCoreCount => _cores.Unlit;

    public int CoresToLight => hasGetNoFireCoreCount;

    /// <summary>
    /// Grows by 10 per step: a lit first entry gives 10 points in a row of rarities, but 20 in a
    /// row of stars.
    /// </summary>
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
        // A row is a key and six states, split by commas.
        foreach (string row in saved.Split('|'))
        {
            var fields = new SavedRecord("collection book", row, separator: ',');
            string key = fields.Text(0);
            bool isStar = HonorBook.IsStarKey(key);
            // A row of stars has a record under its own key; other rows are filed under the record
            // of their white grade.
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

    /// <param name="book"><see cref="Pets"/>, <see cref="Stones"/> or <see cref="Cores"/>.</param>
    public void addToList(List<int> row, int number, int state, int book, bool isStar)
    {
        // The state goes to the end of the list whatever the number is, so entries must be added
        // in order from 1.
        row.Add(state);
        if (state == HonorBook.Lit)
            allPoint += HonorBook.Points(number, isStar);
        // A sixth star that is Got is not counted, since it can't be lit and the count would never
        // get back to 0.
        if (state == HonorBook.Got && HonorBook.CanBeLit(number, isStar))
            Book(book).Unlit++;
    }

    public void checkFirePet(CollectObj newItem) => _pets.NoteGained(newItem);

    public void NotePet(CollectObj newItem) => checkFirePet(newItem);

    public void checkFireStone(CollectObj newItem) => _stones.NoteGained(newItem);

    public void NoteStone(CollectObj newItem) => checkFireStone(newItem);

    public void checkFireCore(CollectObj newItem)
    {
        // Below this level a new core leaves no mark in the book; breakthroughs of cores are noted
        // without this check.
        if (Registry.Player.curLevel >= Consts.CoresOpenAt)
            _cores.NoteGained(newItem);
    }

    public void NoteCore(CollectObj newItem) => checkFireCore(newItem);

    /// <summary><paramref name="star"/> is the number of the accessory's breakthroughs.</summary>
    public void NoteStarOfStone(string starRowKey, int star, bool marksMenu = true) =>
        checkFireStoneStar(starRowKey, star, marksMenu);

    /// <summary>
    /// Stars 1 to 5 mark the entries at index 0 to 4, and a star that is already marked changes
    /// nothing.
    /// </summary>
    public void checkFireStoneStar(string starRowKey, int star, bool marksMenu = true) =>
        _stones.NoteGainedStar(starRowKey, star, marksMenu);

    /// <summary><paramref name="star"/> is the number of the core's breakthroughs.</summary>
    public void NoteStarOfCore(string starRowKey, int star, bool marksMenu = true) =>
        checkFireCoreStar(starRowKey, star, marksMenu);

    public void checkFireCoreStar(string starRowKey, int star, bool marksMenu = true) =>
        _cores.NoteGainedStar(starRowKey, star, marksMenu);

    /// <summary>
    /// Light returns 0 unless the entry is Got, so lighting it twice adds its points once.
    /// </summary>
    public void fireOnePet(UI_HonorItem cell) =>
        allPoint += _pets.Light(cell.ItemRecord.pb_key, cell.rarity, cell.star);

    public void fireOneStone(UI_HonorItem cell) =>
        allPoint += _stones.Light(cell.ItemRecord.pb_key, cell.rarity, cell.star);

    public void fireOneCore(UI_HonorItem cell) =>
        allPoint += _cores.Light(cell.ItemRecord.pb_key, cell.rarity, cell.star);

    public bool checkFireSet(UI_HonorItem cell)
    {
        HonorBook[] books = [_pets, _stones, _cores];
        // Only the first five entries must be Lit; a type that belongs to no chapter gives false.
        return Array.Find(books, b => b.Kind == cell.ItemRecord.type)?.IsSetLit(cell.ItemRecord.pb_key)
            ?? false;
    }
}

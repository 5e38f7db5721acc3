/*
 * Holds one table object per public field and fills each from the CSV sheet that matches the
 * field's name, found by reflection. Loading a folder parses the sheets in parallel into the
 * tables already here, then ties the wave enemies to their curves once both are read. Taking a
 * bundle goes the other way: it fills a fresh holder first and swaps the finished tables in, so a
 * fault leaves this holder as it was. Taking another holder only shares its tables. The remaining
 * methods pick a stage table or an award count by the mode of play.
 */
using System.IO.Compression;
using System.Reflection;

namespace Tovik.Tables;

/// <summary>All tables of the game. A field is filled from the sheet of its name; one without a sheet stays empty.</summary>
public class ConfigTables
{
    /// <summary>The sheets that lie beside the folder of tables, and what they fill.</summary>
    private static readonly Dictionary<string, string> Outside = new() { ["texts.csv"] = nameof(LanguageConfig), ["growth.csv"] = nameof(GrowthConfig) };

    /// <summary>
    /// Reflection finds these fields, so a new table needs no more than a public field here, of a
    /// type derived from AbstractConfig; any other public field would fail the cast in Tables.
    /// Renaming a field changes the sheet that feeds it. Two names that differ only in capitals or
    /// leading underscores would clash as keys.
    /// </summary>
    public EnemyConfig _enemyConfig = new();
    public WeaponSkillConfig _weaponSkillConfig = new();
    public AttributeSkillConfig _attributeSkillConfig = new();
    /// <summary>
    /// Filled from texts.csv beside the folder of tables, by way of Outside.
    /// </summary>
    public LanguageConfig _languageConfig = new();
    public EquipmentConfig _equipmentConfig = new();
    public EquipmentGradeConfig _equipmentGradeConfig = new();
    public EntryConfig _entryConfig = new();
    public ShopDailyConfig _shopDailyConfig = new();
    public LevelConfig _levelConfig = new();
    public TalentConfig _talentConfig = new();
    public ItemConfig _itemConfig = new();
    public ProbabilityConfig _probabilityConfig = new();
    public OfflineConfig _offlineConfig = new();
    public StageRewardConfig _stageRewardConfig = new();
    public StageConfig _stageConfig = new();
    /// <summary>
    /// Needs the rows of _waveCurveConfig as well, so both ways of loading call Follow after all
    /// sheets are read.
    /// </summary>
    public WaveEnemyConfig _waveEnemyConfig = new();
    public WaveCurveConfig _waveCurveConfig = new();
    public GrowthConfig _growthConfig = new();
    public PlayerConfig _playerConfig = new();
    public SevenRewardConfig _sevenRewardConfig = new();
    public SevenTaskConfig _sevenTaskConfig = new();
    public BoxConfig _boxConfig = new();
    public PayConfig _payConfig = new();
    public GoldBuyConfig _goldBuyConfig = new();
    public SecretShopConfig _secretShopConfig = new();
    public FreeBoxConfig _freeBoxConfig = new();
    public MonthConfig _monthConfig = new();
    public FoundationConfig _foundationConfig = new();
    public FirstGiftConfig _firstGiftConfig = new();
    public GiftConfig _giftConfig = new();
    public CommonConfig _commonConfig = new();
    public SignInConfig _signInConfig = new();
    public AchievementConfig _achievementConfig = new();
    public DailyRewardConfig _dailyRewardConfig = new();
    public DailyTaskConfig _dailyTaskConfig = new();
    public PiggyBankConfig _piggyBankConfig = new();
    public StageGiftConfig _stageGiftConfig = new();
    public ActivityGiftConfig _activityGiftConfig = new();
    public CollectionConfig _collectionConfig = new();
    public TimeGiftConfig _timeGiftConfig = new();
    public ActivityExchangeConfig _activityExchangeConfig = new();
    public ActivityTaskConfig _activityTaskConfig = new();
    public HeroConfig _heroConfig = new();
    public HeroLevelConfig _heroLevelConfig = new();
    /// <summary>
    /// Shares its class with _stageRewardConfig but has its own sheet, because sheets are matched
    /// by the field's name and not by its type.
    /// </summary>
    public StageRewardConfig _dailyStageRewardConfig = new();
    public StageConfig _dailyStageConfig = new();
    public StoryConfig _storyConfig = new();
    public SkillCollectConfig _skillCollectConfig = new();
    public StageConfig _boxStageConfig = new();
    public BoxStageRewardConfig _boxStageRewardConfig = new();
    public PetBoxConfig _petBoxConfig = new();
    public PetConfig _petConfig = new();
    public PetSkillConfig _petSkillConfig = new();
    public PetNormalAttConfig _petNormalAttConfig = new();
    public PetSpecialAttConfig _petSpecialAttConfig = new();
    public PetLevelConfig _petLevelConfig = new();
    public SurprisedBoxConfig _surprisedBoxConfig = new();
    public OpenRewardConfig _openRewardConfig = new();
    public TurntableConfig _turntableConfig = new();
    public VIPLevelConfig vipLevelConfig = new();
    public PayRankingConfig payRankingConfig = new();
    public TreeConfig _TreeConfig = new();
    public PetPrivilegeConfig _PetPrivilegeConfig = new();
    public TryEpqtConfig _TryEpqtConfig = new();
    public RaffleConfig _RaffleConfig = new();
    public PetAtkSkillConfig _PetAtkSkillConfig = new();
    public PalyerIconConfig _PalyerIconConfig = new();
    public DaysGiftConfig _DaysGiftConfig = new();
    public InvestConfig _InvestConfig = new();
    public PassConfig _PassConfig = new();
    public SevenTargetConfig _SevenTargetConfig = new();
    public NewRaffleConfig _NewRaffleConfig = new();
    public NewRaffleTaskConfig _NewRaffleTaskConfig = new();
    public HeroSkinConfig _HeroSkinConfig = new();
    public RuneConfig _RuneConfig = new();
    public CallBoxConfig _CallBoxConfig = new();
    public CallShopConfig _CallShopConfig = new();
    public CallVipConfig _CallVipConfig = new();
    public GeneralRaffleConfig _GeneralRaffleConfig = new();
    public GeneralRaffleRewardConfig _GeneralRaffleRewardConfig = new();
    public GeneralRaffleShopConfig _GeneralRaffleShopConfig = new();
    public GeneralRaffleTaskConfig _GeneralRaffleTaskConfig = new();
    public ActivationConfig _ActivationConfig = new();
    public MergeConfig _MergeConfig = new();
    public MergeShopConfig _MergeShopConfig = new();
    public AltarConfig _AltarConfig = new();
    public RelicsConfig _RelicsConfig = new();
    public StageConfig _SeasonStageConfig = new();
    public SeasonTaskConfig _SeasonTaskConfig = new();
    public SeasonShopConfig _SeasonShopConfig = new();
    public SeasonRoundRewardConfig _SeasonRoundRewardConfig = new();
    public SeasonRewardConfig _SeasonRewardConfig = new();
    public SeasonBoxConfig _SeasonBoxConfig = new();
    public HundredRaffleConfig _HundredRaffleConfig = new();
    public HundredRewardConfig _HundredRewardConfig = new();
    public SevenNewPayConfig _SevenNewPayConfig = new();
    public SevenRewardConfig _SevenNewRewardConfig = new();
    public SevenTargetConfig _SevenNewTargetConfig = new();
    public SevenTaskConfig _SevenNewTaskConfig = new();
    public PassPayConfig _PassPayConfig = new();

    /// <summary>What was odd in the sheets but stopped nothing.</summary>
    public List<string> Warnings { get; } = [];

    /// <summary>
    /// Ask again after a bundle was taken: the bundle may bring a new table, and a CommonInfo kept
    /// from before still holds the old numbers. Before any sheet is read, the numbers are 0 and the
    /// lists empty.
    /// </summary>
    public CommonInfo GetCommonParam() => _commonConfig.GetInfo();

    /// <summary>The files of a content folder that hold tables.</summary>
    public static IEnumerable<string> SheetsIn(string folder) =>
        Directory.GetFiles(Path.Combine(folder, "tables"), "*.csv").Concat(Outside.Keys.Select(file => Path.Combine(folder, file))).Where(File.Exists);

    /// <summary>Reads the tables/*.csv and the other sheets of a content folder.</summary>
    public void Load(string folder)
    {
        // Fills the present tables in place. When it throws, the sheets without a fault have
        // already been taken over, and a holder that shares these tables sees the change too.
        Load(SheetsIn(folder), Sheet.Read);
        // Stands after the parallel reading, which gives no promise that the curves are ready
        // before the enemies.
        _waveEnemyConfig.Follow(_waveCurveConfig);
    }

    /// <summary>
    /// Puts the sheets of a bundle in place of its tables, all or none, and tells the names of those that stay because the bundle
    /// lacks them. The tables that it had before are not changed: others may share them.
    /// </summary>
    public List<string> TakeBundle(ZipArchive bundle)
    {
        // A fault in any sheet throws out of fresh.Load before a field of this holder is touched;
        // that is what makes it all or none.
        var fresh = new ConfigTables();
        // Entries whose names match no table are passed over here, whereas a folder with such a
        // sheet is refused.
        var known = fresh.Tables();
        var texts = new Dictionary<string, string>();
        foreach (var entry in bundle.Entries.Where(entry => entry.Name.EndsWith(".csv", StringComparison.Ordinal) && known.ContainsKey(NameOf(entry.FullName))))
        {
            // Each text is read out in full, one after the other, because a ZipArchive does not
            // allow its entries to be read from several threads at once.
            using var reader = new StreamReader(entry.Open());
            texts[entry.FullName] = reader.ReadToEnd();
        }
        // From here on texts is only read, which a Dictionary allows from many threads.
        fresh.Load(texts.Keys, path => Sheet.Parse(path, texts[path]));
        // A bundle may bring enemies without curves. They then follow the curves that this holder
        // has now, as the fresh ones would be empty.
        fresh._waveEnemyConfig.Follow(texts.Keys.Any(path => NameOf(path) == nameof(WaveCurveConfig)) ? fresh._waveCurveConfig : _waveCurveConfig);

        var lacking = new List<string>();
        foreach (var field in Fields)
        {
            // Path is set only when a sheet is read, so it tells a filled table from an empty one.
            // For example, a bundle with StageConfig.csv alone replaces _stageConfig and names
            // every other filled table as lacking; a table that never had a sheet is neither
            // replaced nor named. The name given is that of the file, so the language table
            // appears as "texts".
            if (field.GetValue(fresh) is AbstractConfig { Path: not null } table)
                field.SetValue(this, table);
            else if (field.GetValue(this) is AbstractConfig { Path: not null } kept)
                lacking.Add(kept.Name);
        }
        return lacking;
    }

    /// <summary>Takes over the tables of another holder, which are read only.</summary>
    public void Take(ConfigTables other)
    {
        // Copies references, empty tables included. Both holders then share each table, so loading
        // a folder into either would refill it for both. Warnings is a property and stays behind.
        foreach (var field in Fields)
            field.SetValue(this, field.GetValue(other));
    }

    /// <summary>
    /// Warnings is not among them: it is a property, and the field behind it is private.
    /// </summary>
    private static FieldInfo[] Fields => typeof(ConfigTables).GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly);

    /// <summary>
    /// Each path is read and put into its table on whatever thread is free. Faults of single sheets
    /// are gathered rather than thrown at once, so that one run reports them all.
    /// </summary>
    private void Load(IEnumerable<string> paths, Func<string, Sheet> read)
    {
        var tables = Tables();
        var faults = new List<string>();
        Parallel.ForEach(paths, path =>
        {
            try
            {
                var sheet = read(path);
                // A misspelt file name would otherwise leave its table empty without a word.
                if (!tables.TryGetValue(NameOf(path), out var table))
                    throw new SheetException($"{path}: there is no such table");
                (table.Name, table.Path) = (Path.GetFileNameWithoutExtension(path), path);
                table.reset(sheet);
                table.initDict();
                // Warnings is one list for all threads, and List does not bear adding from several
                // at once.
                lock (Warnings)
                    Warnings.AddRange(sheet.Warnings);
            }
            catch (SheetException fault)
            {
                lock (faults)
                    faults.Add(fault.Message);
            }
        });
        // Threads finish in any order; sorting gives the same message for the same faults.
        if (faults.Count > 0)
            throw new SheetException(string.Join('\n', faults.Order(StringComparer.Ordinal)));
    }

    /// <summary>The stages of a mode. Challenges are fought on the main ones.</summary>
    public StageConfig StagesOf(Enums.StageType type) => type switch
    {
        Enums.StageType.SeasonRank => _SeasonStageConfig,
        Enums.StageType.BoxStage => _boxStageConfig,
        Enums.StageType.DailyChallenge => _dailyStageConfig,
        _ => _stageConfig,
    };

    /// <summary>How often a victory pays the award of its stage. Challenges and box stages bring nothing but their chests.</summary>
    public int AwardTimes(Enums.StageType type) => type switch
    {
        Enums.StageType.DailyChallenge => GetCommonParam().dailyFireRewardMul,
        _ => type == Enums.StageType.BoxStage || type.IsChallenge() ? 0 : 1,
    };

    /// <summary>
    /// Looks at the file name only, so the folder inside a bundle does not matter: "any/texts.csv"
    /// gives LanguageConfig and "tables/StageConfig.csv" gives StageConfig.
    /// </summary>
    private static string NameOf(string path) =>
        Outside.GetValueOrDefault(Path.GetFileName(path)) ?? Path.GetFileNameWithoutExtension(path);

    /// <summary>The tables by the names of their sheets: the field's name without its underscore, whatever the capitals.</summary>
    private Dictionary<string, AbstractConfig> Tables() => Fields
        .ToDictionary(field => field.Name.TrimStart('_'), field => (AbstractConfig)field.GetValue(this)!, StringComparer.OrdinalIgnoreCase);
}

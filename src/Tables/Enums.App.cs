namespace Tovik.Tables;

// Screens, languages and editions of the program. The numbers stand in tables, saves and requests.
public static partial class Enums
{
    public enum TopResourcesType { Power, PetPiece, HighTalent, Diamond, Gold }

    public enum LevelPanelType { Normal, SpecialMode, BoxStage }

    public enum LanguageType { Chinese = 1, English, TraditionalChinese, Korean, Vietnamese, Japanese }

    public enum PublisherType { Kestrel, Osprey, Heron, Plover, Egret }

    public enum CDNUrlType { Test, Product }

    public enum ServerURLType { Test, Product }

    public enum ChannelType { Normal, OneStore }
}

using System.Buffers.Binary;

namespace Lumora.Stage;

/// <summary>
/// SQLite keeps what was written last in a log beside the file. A log of another day or another game, which a backup or a
/// sync program has put there, would be mixed into the file without a word.
/// </summary>
/// <param name="Own">The edition of the file without the log.</param>
/// <param name="Editions">The editions that the log's writes have made, in their order.</param>
readonly record struct KeyLog(int Own, IReadOnlyList<int> Editions)
{
    // where SQLite's formats have them
    const int EditionInPage = 68;
    const int PageSizeInLog = 8;
    const int MarksInLog = 16;
    const int HeadOfLog = 32;
    const int MarksInEntry = 8;
    const int HeadOfEntry = 24;

    /// <summary>A game from before there were editions, or their page is spoilt.</summary>
    const int Unknown = 0;

    public static string Of(string file) => file + "-wal";

    public static KeyLog Read(string file, string log)
    {
        using var bytes = Open(file);
        return new(ReadNumber(bytes, EditionInPage), ReadEditions(log));
    }

    /// <summary>Whether the log begins where the file ends.</summary>
    public bool IsNext => Own != Unknown && Editions.Count > 0 && Editions[0] == Edition.First(Own);

    /// <summary>
    /// Whether the log goes on where the file ends. SQLite may have brought some of it into the file already.
    /// </summary>
    public bool IsOwn => Editions.Count == 0 || Own == Unknown || IsNext || Editions.Contains(Own);

    /// <summary>Each write of ours has a new first page with the edition.</summary>
    static List<int> ReadEditions(string log)
    {
        const int FirstPage = 1;

        using var bytes = Open(log);
        var editions = new List<int>();
        var length = HeadOfEntry + ReadNumber(bytes, PageSizeInLog);
        for (long entry = HeadOfLog; length > HeadOfEntry && entry + length <= bytes.Length; entry += length)
        {
            var isOfThisRound = ReadMarks(bytes, entry + MarksInEntry) == ReadMarks(bytes, MarksInLog);
            if (!isOfThisRound)
                break; // what is left of an earlier one, which was longer

            if (ReadNumber(bytes, entry) == FirstPage)
                editions.Add(ReadNumber(bytes, entry + HeadOfEntry + EditionInPage));
        }

        return editions;
    }

    static FileStream Open(string file) =>
        new(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);

    static (int, int) ReadMarks(FileStream bytes, long at) =>
        (ReadNumber(bytes, at), ReadNumber(bytes, at + sizeof(int)));

    /// <summary>0 where the file has ended.</summary>
    static int ReadNumber(FileStream bytes, long at)
    {
        Span<byte> number = stackalloc byte[sizeof(int)];
        bytes.Position = at;
        var isThere = bytes.ReadAtLeast(number, number.Length, throwOnEndOfStream: false) == number.Length;
        return isThere ? BinaryPrimitives.ReadInt32BigEndian(number) : 0;
    }
}
